import { del, post, request } from '@/data/http/client';

export const session = {
  create: (credentials: { email: string; password: string }) =>
    request('POST', '/session', { body: { user: credentials } }),
  getCookie: async () => (await request('POST', '/session')).headers,
  del: (formerToken: string) => del('/session', { formerToken }),
};

export const password = {
  create: (fields: { email: string }) => post<{ message: string }>('/passwords', { body: { user: fields } }),
};
