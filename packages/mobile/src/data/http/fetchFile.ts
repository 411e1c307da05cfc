import { send } from './send';

/** The content of a document, which may stand on any server. */
export const fetchFile = (address: string, headers: Record<string, string>) =>
  send(address, { headers }, (response) => response.arrayBuffer());
