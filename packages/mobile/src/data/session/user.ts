import type { UserRecord } from '@tolvik/common/user';
import { unreadableResponse } from '@/core/http/errorTexts';

/** The signed-in customer. */
export type User = UserRecord & {
  /** The postcode of the last booking request from this phone. */
  last_potential_zip_code?: string;
};

const isUser = (response: unknown): response is User =>
  typeof response === 'object' && response !== null && 'email' in response && Boolean(response.email);

/** Throws if the response contains no user, so that no session is opened. */
export const readUser = (response: unknown) => {
  if (isUser(response)) return response;
  throw unreadableResponse(response);
};
