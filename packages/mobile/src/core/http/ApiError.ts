import type { ErrorTexts } from '@tolvik/common/ErrorTexts';

/** An error response of the server. */
export class ApiError extends Error {
  override name = 'ApiError';

  constructor(
    message: string,
    readonly status: number,
    readonly errors: ErrorTexts,
    /** The original body: it can contain data that the next step needs. */
    readonly response: unknown,
  ) {
    super(message);
  }
}

const FIRST_SERVER_ERROR = 500;

const isServerError = (status: number) => status >= FIRST_SERVER_ERROR;

/** The server has rejected the request, so a retry would fail again. Other errors can be temporary. */
export const isClientError = (error: unknown) => error instanceof ApiError && !isServerError(error.status);

const UNAUTHORIZED = 401;

const isUnauthorized = (status: number) => status === UNAUTHORIZED;

/** The server no longer accepts the customer's token. */
export const isSessionOver = (error: unknown) => error instanceof ApiError && isUnauthorized(error.status);

/** The session has expired, the request took too long, or there were too many requests. */
const INCONCLUSIVE_STATUSES = [UNAUTHORIZED, 408, 429];

/** After any other status, a change may have been applied although its request failed. */
export const isRejectionStatus = (status: number) =>
  !isServerError(status) && !INCONCLUSIVE_STATUSES.includes(status);

export const isRejection = (error: unknown) => error instanceof ApiError && isRejectionStatus(error.status);

/** There was no response, or an unreadable one. The message can be shown to the customer. */
export class NoResponseError extends Error {
  override name = 'NoResponseError';
  readonly errors: string[];

  constructor(message: string, cause: unknown) {
    super(message, { cause });
    this.errors = [message];
  }
}
