import { send } from './send';

/** Downloads a document, from any server. */
export const fetchFile = (url: string, headers: Record<string, string>) =>
  send(url, { headers }, (response) => response.arrayBuffer());
