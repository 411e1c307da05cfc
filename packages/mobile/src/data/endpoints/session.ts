import { post, request, requestSession } from '@/data/http/client';
import { readRecord } from './responses';

/** The screen that waits for the cookie can only be left once it is there, or has failed to come. */
const COOKIE_TIMEOUT_MS = 10_000;

export const session = {
  create: (credentials: { email: string; password: string }) =>
    requestSession('POST', '/session', { body: { user: credentials } }),
  /** Gives the headers, which hold the cookie. */
  getCookie: () => request('POST', '/session', { timeout: COOKIE_TIMEOUT_MS }),
  del: (previousToken: string) => request('DELETE', '/session', { previousToken }),
};

export const password = {
  create: async (fields: { email: string }) =>
    readRecord(await post<{ message: string }>('/passwords', { body: { user: fields } })),
};
