import { watchSession } from './client';
import { send } from './send';

/** Downloads a customer's document, from any server. Returns `undefined` if the customer has signed out meanwhile. */
export const fetchFile = async (url: string, headers: Record<string, string>) => {
  const isSameSession = watchSession();
  const content = await send(url, { headers }, (response) => response.arrayBuffer());
  return isSameSession() ? content : undefined;
};
