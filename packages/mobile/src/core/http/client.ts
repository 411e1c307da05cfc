import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale } from '@tolvik/common/texts/translate';
import type { TimedRequest } from './fetchWithTimeout';
import { type Read, readJson, send } from './send';
import { buildUrl, isSameOrigin, type Query } from './url';

type RequestOptions = {
  query?: Query;
  body?: unknown;
  isFormData?: boolean;
  timeout?: TimedRequest['timeout'];
  /** The token of a customer who has signed out. Another customer may be signed in by now. */
  previousToken?: string;
};
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

let baseURL = '';
let defaultHeaders: Record<string, string> = {};
let authorizationToken: string | undefined;

export const init = (url: string, userAgent?: string) => {
  baseURL = url;
  defaultHeaders = { Accept: 'application/json', ...(userAgent ? { 'User-Agent': userAgent } : {}) };
};

export const setAuthorizationToken = (token?: string | null) => {
  authorizationToken = token || undefined;
};
export const getAuthorizationToken = () => authorizationToken;

/**
 * Call it before a request, and the returned function after it: tells whether the same customer is still signed in.
 * Otherwise ignore the response, and send nothing more.
 */
export const watchSession = () => {
  const token = authorizationToken;
  return () => authorizationToken === token;
};

/**
 * The URLs of documents come from the server. The token gives access to the account, so never send it to another site.
 */
export const getDocumentHeaders = (url: string): Record<string, string> =>
  authorizationToken && isSameOrigin(url, baseURL) ? { Authorization: authorizationToken } : {};

const buildHeaders = (isFormData?: boolean, token = authorizationToken) => ({
  ...defaultHeaders,
  'Accept-Language': getI18nLocale(),
  'Tolvik-Country': getCurrentCountry(),
  // For forms, the platform sets this header, because it contains the boundary of the form.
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
        // Don't send the cookies of the next customer, and don't replace them.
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
