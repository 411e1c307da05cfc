import { send } from './send';

/** Downloads a document, from any server. */
export const fetchFile = (address: string, headers: Record<string, string>) =>
  send(address, { headers }, (response) => response.arrayBuffer());
