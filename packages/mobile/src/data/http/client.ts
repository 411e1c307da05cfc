import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale } from '@tolvik/common/texts/translate';
import { ApiError, UnansweredError } from './ApiError';
import { networkErrorText, readErrorBody, unreadableAnswer } from './errorTexts';
import { fetchWithTimeout, type TimedRequest } from './fetchWithTimeout';
import { isSameSite } from './isSameSite';
import { buildUrl, type Query } from './url';

type RequestOptions = {
  query?: Query;
  body?: unknown;
  isFormData?: boolean;
  timeout?: TimedRequest['timeout'];
  /** That of a customer who has left the app, which may serve the next one by now. */
  formerToken?: string;
};
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** As long as iPhones wait by themselves. Android would wait for ever, and the customer with it. */
const ANSWER_TIMEOUT_MS = 60_000;

const OK = 200;
const MULTIPLE_CHOICES = 300;
const UNAUTHORIZED = 401;

let baseURL = '';
let defaultHeaders: Record<string, string> = {};
let authorizationToken: string | undefined;

export const isSuccessful = (status: number) => status >= OK && status < MULTIPLE_CHOICES;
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

/** Reads what the caller needs of a response. */
type Read<Content> = (response: Response) => Content | Promise<Content>;

const readJson: Read<unknown> = async (response) => {
  const text = await response.text();
  try {
    // A change can be answered without a body.
    return text ? JSON.parse(text) : undefined;
  } catch (error) {
    throw unreadableAnswer(error);
  }
};

const readRefusal = async (response: Response) => {
  const body = await readJson(response);
  const { message, errors } = readErrorBody(body);
  return new ApiError(message, response.status, errors, body);
};

/** Sends to a whole address. Each failure is an error with a text that can be shown. */
export const send = async <Content>(url: string, options: TimedRequest, read: Read<Content>) => {
  try {
    return await fetchWithTimeout(url, { timeout: ANSWER_TIMEOUT_MS, ...options }, async (response) => {
      if (isSuccessful(response.status)) return read(response);
      throw await readRefusal(response);
    });
  } catch (error) {
    if (error instanceof ApiError || error instanceof UnansweredError) throw error;
    throw new UnansweredError(networkErrorText(), error);
  }
};

const createRequest =
  <Content>(read: Read<Content>) =>
  (method: Method, path: string, { query, body, isFormData, formerToken, timeout }: RequestOptions = {}) =>
    send(
      buildUrl(baseURL, path, query),
      {
        method,
        ...(timeout && { timeout }),
        headers: buildHeaders(isFormData, formerToken),
        // Neither takes the cookies of the next customer along nor leaves them others.
        ...(formerToken ? { credentials: 'omit' } : {}),
        body: isFormData ? (body as FormData) : JSON.stringify(body),
      },
      read,
    );

/** For requests whose status says it all: the body is not waited for. Gives the headers. */
export const request = createRequest(({ headers }) => headers);

/** For requests that open a session: its token comes in the headers. */
export const requestSession = createRequest(async (response) => ({
  token: response.headers.get('authorization'),
  user: await readJson(response),
}));

export type OpenedSession = Awaited<ReturnType<typeof requestSession>>;

const requestJson = createRequest(readJson);
const withMethod =
  (method: Method) =>
  async <Answer>(path: string, options?: RequestOptions) =>
    (await requestJson(method, path, options)) as Answer;

export const get = withMethod('GET');
export const post = withMethod('POST');
export const put = withMethod('PUT');
export const del = withMethod('DELETE');
