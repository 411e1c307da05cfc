import { unreadableResponse } from '@/core/http/errorTexts';
import type { User } from './user';

const isUser = (response: unknown): response is User =>
  typeof response === 'object' && response !== null && 'email' in response && Boolean(response.email);

/** Throws if the response contains no user, so that no session is opened. */
export const readUser = (response: unknown) => {
  if (isUser(response)) return response;
  throw unreadableResponse(response);
};
