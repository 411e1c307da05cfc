import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale } from '@tolvik/common/texts/translate';
import { ApiError, UnansweredError } from './ApiError';
import { createDeadline } from './deadline';
import { networkErrorText, readErrorBody, unknownErrorText } from './errorTexts';
import { fetchWithTimeout, type TimedRequest } from './fetchWithTimeout';
import { isSameSite } from './isSameSite';
import { buildUrl, type Query } from './url';

type RequestOptions = {
  query?: Query;
  body?: unknown;
  isFormData?: boolean;
  /** Milliseconds after which nobody expects an answer any more. */
  timeout?: number;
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

/** A connection can break before the answer or in the middle of it. */
export const overNetwork = async <Received>(exchange: Promise<Received>) => {
  try {
    return await exchange;
  } catch (error) {
    throw new UnansweredError(networkErrorText(), error);
  }
};

/** Even an answer that has begun can stop half-way. */
export const readJson = async (response: Response, timeout?: number): Promise<unknown> => {
  const body = response.text();
  const text = await overNetwork(timeout ? createDeadline(timeout)(body) : body);
  try {
    return JSON.parse(text);
  } catch (error) {
    throw new UnansweredError(unknownErrorText(), error);
  }
};

/** Sends to a whole address. Whatever refuses the request is an error with a text that can be shown. */
export const send = async (url: string, options: TimedRequest) => {
  const ask = options.timeout ? fetchWithTimeout : fetch;
  const response = await overNetwork(ask(url, options));
  if (isSuccessful(response.status)) return response;
  const body = await readJson(response, options.timeout);
  const { message, errors } = readErrorBody(body);
  throw new ApiError(message, response.status, errors, body);
};

/** Gives the unread answer: sign-in reads its headers before its body. */
export const request = async (method: Method, path: string, options: RequestOptions = {}) => {
  const { query, body, isFormData, formerToken } = options;
  // Photos take as long as the network needs.
  const { timeout = isFormData ? undefined : ANSWER_TIMEOUT_MS } = options;
  return send(buildUrl(baseURL, path, query), {
    method,
    timeout,
    headers: buildHeaders(isFormData, formerToken),
    // Neither takes the cookies of the next customer along nor leaves them others.
    ...(formerToken ? { credentials: 'omit' } : {}),
    body: isFormData ? (body as FormData) : JSON.stringify(body),
  });
};

const requestJson =
  (method: Method) =>
  async <Answer>(path: string, options?: RequestOptions) =>
    (await readJson(await request(method, path, options), options?.timeout)) as Answer;

export const get = requestJson('GET');
export const post = requestJson('POST');
export const put = requestJson('PUT');
export const del = requestJson('DELETE');
