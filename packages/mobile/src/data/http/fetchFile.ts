import { overNetwork, send } from './client';

/** The content of a document, which may stand on any server. */
export const fetchFile = async (address: string, headers: Record<string, string>) => {
  const response = await send(address, { headers });
  return overNetwork(response.arrayBuffer());
};
