import type { Country, Language } from '@tolvik/common/country';
import type { Account } from '../accounts.ts';
import type { Memory } from '../memory.ts';
import type { Text } from './text.ts';

/** One request, read and understood, as the answers see it. */
export type Call = {
  params: Record<string, string>;
  /** `key[]=a&key[]=b` is the list `key`. */
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  body: unknown;
  country: Country;
  language: Language;
  /** The session token, when the request carries one. */
  token?: string;
  /** Whom the token belongs to, while its session lasts. */
  account?: Account;
  state: Memory;
};

export type HttpResponse = { status: number; body: unknown; headers: Record<string, string | string[]> };

/** What a handler returns is the JSON body of a 200, unless it is made by `answer`. */
export type Handler = (call: Call) => unknown;

/** By method and path, such as "GET /customer/orders/:id". */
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

/** Thrown by a handler to refuse a request. */
export class HttpError extends Error {
  response: HttpResponse;

  constructor(status: number, body: unknown) {
    super(`Refused with ${status}`);
    this.response = respond(status, body);
  }
}

/** For a request that can't be granted: a form shows the reason. */
export const invalid = (reason: Text) => new HttpError(422, { errors: [reason] });

export const notFound = (reason: Text) => new HttpError(404, { error: reason });
