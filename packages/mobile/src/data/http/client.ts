import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale } from '@tolvik/common/texts/translate';
import type { TimedRequest } from './fetchWithTimeout';
import { isSameSite } from './isSameSite';
import { type Read, readJson, send } from './send';
import { buildUrl, type Query } from './url';

type RequestOptions = {
  query?: Query;
  body?: unknown;
  isFormData?: boolean;
  timeout?: TimedRequest['timeout'];
  /** That of a customer who has left the app, which may serve the next one by now. */
  previousToken?: string;
};
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const UNAUTHORIZED = 401;

let baseURL = '';
let defaultHeaders: Record<string, string> = {};
let authorizationToken: string | undefined;

export const isUnauthorized = (status?: number) => status === UNAUTHORIZED;

export const init = (url: string, userAgent?: string) => {
  baseURL = url;
  defaultHeaders = { Accept: 'application/json', ...(userAgent ? { 'User-Agent': userAgent } : {}) };
};

export const setAuthorizationToken = (token?: string | null) => {
  authorizationToken = token || undefined;
};
export const getAuthorizationToken = () => authorizationToken;

/** Addresses of documents come in answers. The token opens the account, so no other site may see it. */
export const getDocumentHeaders = (address: string): Record<string, string> =>
  authorizationToken && isSameSite(address, baseURL) ? { Authorization: authorizationToken } : {};

const buildHeaders = (isFormData?: boolean, token = authorizationToken) => ({
  ...defaultHeaders,
  'Accept-Language': getI18nLocale(),
  'Tolvik-Country': getCurrentCountry(),
  // A form names its own boundary in the header, so the platform writes it.
  ...(isFormData ? {} : { 'Content-Type': 'application/json' }),
  ...(token ? { authorization: token } : {}),
});

const createRequest =
  <Content>(read: Read<Content>) =>
  (method: Method, path: string, { query, body, isFormData, previousToken, timeout }: RequestOptions = {}) =>
    send(
      buildUrl(baseURL, path, query),
      {
        method,
        timeout,
        headers: buildHeaders(isFormData, previousToken),
        // Neither takes the cookies of the next customer along nor leaves them others.
        ...(previousToken ? { credentials: 'omit' } : {}),
        body: isFormData ? (body as FormData) : JSON.stringify(body),
      },
      read,
    );

/** For requests whose status is all we need: does not wait for the body, and returns the headers. */
export const request = createRequest(({ headers }) => headers);

/** For requests that sign the customer in: the token of the session comes in the headers. */
export const requestSession = createRequest(async (response) => ({
  token: response.headers.get('authorization'),
  user: await readJson(response),
}));

export type OpenedSession = Awaited<ReturnType<typeof requestSession>>;

const requestJson = createRequest(readJson);
const withMethod =
  (method: Method) =>
  async <Result>(path: string, options?: RequestOptions) =>
    (await requestJson(method, path, options)) as Result;

export const get = withMethod('GET');
export const post = withMethod('POST');
export const put = withMethod('PUT');
export const del = withMethod('DELETE');
