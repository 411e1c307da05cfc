export type ErrorTexts = string[] | Record<string, unknown>;

/** An answer of the marketplace that refuses the request. */
export class ApiError extends Error {
  override name = 'ApiError';

  constructor(
    message: string,
    readonly status: number,
    readonly errors: ErrorTexts,
    /** The body as received: some refusals carry what is needed to go on. */
    readonly response: unknown,
  ) {
    super(message);
  }
}

const SERVER_FAULTS = 500;

/** What the marketplace refused, it would refuse again. A fault of its own or of the network may have passed. */
export const isRefusal = (error: unknown) => error instanceof ApiError && error.status < SERVER_FAULTS;

/** A request that got no answer, or one that nobody can read. Its message can be shown. */
export class NoResponseError extends Error {
  override name = 'NoResponseError';
  readonly errors: string[];

  constructor(message: string, cause: unknown) {
    super(message, { cause });
    this.errors = [message];
  }
}
