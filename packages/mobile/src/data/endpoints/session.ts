import { post, request, requestSession } from '@/core/http/client';
import { readRecord } from './responses';

/** The customer can't leave the screen that loads the cookie until this request has ended. */
const COOKIE_TIMEOUT_MS = 10_000;

export const session = {
  create: (credentials: { email: string; password: string }) =>
    requestSession('POST', '/session', { body: { user: credentials } }),
  /** Returns the response headers, which contain the cookie. */
  getCookie: () => request('POST', '/session', { timeout: COOKIE_TIMEOUT_MS }),
  del: (previousToken: string) => request('DELETE', '/session', { previousToken }),
};

export const password = {
  create: async (fields: { email: string }) =>
    readRecord(await post<{ message: string }>('/passwords', { body: { user: fields } })),
};
