import { get, put, request, requestSession } from '@/core/http/client';
import { readUser, type User } from '@/data/session/user';
import type { SocialCredentials, SocialProvider } from '@/integrations/social/social';
import type { MaybeWrapped } from './responses';

/** The server stores this data about the customer's phone. */
export type DeviceInfo = {
  one_signal_user_id: string | null;
  app_version: string;
  device_os: string;
  device_os_version: string;
  device_model: string;
};

/** The result of a social login. */
export type OAuthCredentials = SocialCredentials & { provider: SocialProvider };

export const user = {
  get: async () => readUser(await get('/user')),
  create: (newUser: object) => requestSession('POST', '/user', { body: { user: newUser } }),
  update: (fields: Partial<User>) => put<MaybeWrapped<User>>('/user', { body: { user: fields } }),
  updatePhone: (phone: DeviceInfo, previousToken?: string) =>
    put('/user', { body: { user: phone }, previousToken }),
  delete: () => request('DELETE', '/user'),
  /** Only the status of the response matters. */
  emailExists: (fields: { email: string }) =>
    request('POST', '/user/email_exists', { body: { user: fields } }),
  oauthConnect: ({ provider, accessToken, userID }: OAuthCredentials, newUser?: object) =>
    requestSession('POST', '/user/create_with_token', {
      body: { omniauth: { provider, access_token: accessToken, uid: userID }, user: newUser },
    }),
};
