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

export type Answer = { status: number; body: unknown; headers: Record<string, string | string[]> };

/** What a handler returns is the JSON body of a 200, unless it is made by `answer`. */
export type Handler = (call: Call) => unknown;

/** By method and path, such as "GET /customer/orders/:id". */
export type Answers = Record<string, Handler>;

class CompleteAnswer implements Answer {
  status: number;
  body: unknown;
  headers: Answer['headers'];

  constructor(status: number, body: unknown, headers: Answer['headers']) {
    this.status = status;
    this.body = body;
    this.headers = headers;
  }
}

export const answer = (status: number, body: unknown, headers: Answer['headers'] = {}): Answer =>
  new CompleteAnswer(status, body, headers);

export const toAnswer = (result: unknown): Answer =>
  result instanceof CompleteAnswer ? result : answer(200, result ?? {});

/** Thrown by a handler to refuse a request. */
export class Refusal extends Error {
  answer: Answer;

  constructor(status: number, body: unknown) {
    super(`Refused with ${status}`);
    this.answer = answer(status, body);
  }
}

/** For a request that can't be granted: a form shows the reason. */
export const invalid = (reason: Text) => new Refusal(422, { errors: [reason] });

export const notFound = (reason: Text) => new Refusal(404, { error: reason });
