import type { Country, Language } from '@tolvik/common/country';
import type { Account } from '../accounts.ts';
import type { Memory } from '../memory.ts';
import type { Text } from './text.ts';

/** A parsed HTTP request, as the handlers receive it. */
export type Call = {
  params: Record<string, string>;
  /** `key[]=a&key[]=b` becomes the array `key`. */
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  body: unknown;
  country: Country;
  language: Language;
  /** The session token. */
  token?: string;
  /** The signed-in customer, if the session is still valid. */
  account?: Account;
  state: Memory;
};

export type HttpResponse = { status: number; body: unknown; headers: Record<string, string | string[]> };

/** Returns the JSON body of a 200, or a response made by `respond`. */
type Handler = (call: Call) => unknown;

/** Handlers by method and path, such as "GET /customer/orders/:id". */
export type Handlers = Record<string, Handler>;

class CompleteResponse implements HttpResponse {
  status: number;
  body: unknown;
  headers: HttpResponse['headers'];

  constructor(status: number, body: unknown, headers: HttpResponse['headers']) {
    this.status = status;
    this.body = body;
    this.headers = headers;
  }
}

export const respond = (status: number, body: unknown, headers: HttpResponse['headers'] = {}): HttpResponse =>
  new CompleteResponse(status, body, headers);

export const toResponse = (result: unknown): HttpResponse =>
  result instanceof CompleteResponse ? result : respond(200, result ?? {});

/** A handler throws this to answer with an error status. */
export class HttpError extends Error {
  response: HttpResponse;

  constructor(status: number, body: unknown) {
    super(`Refused with ${status}`);
    this.response = respond(status, body);
  }
}

/** The app shows the reason in the form. */
export const invalid = (reason: Text) => new HttpError(422, { errors: [reason] });

export const notFound = (reason: Text) => new HttpError(404, { error: reason });
