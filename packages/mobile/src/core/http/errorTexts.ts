import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { translate } from '@tolvik/common/texts/translate';
import { NoResponseError } from './ApiError';

const t = translate('alerts');

type ErrorBody = { message?: unknown; error?: unknown; errors?: unknown };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const join = (texts: unknown): string =>
  [texts]
    .flat(Infinity)
    .map((item) => (isRecord(item) ? join(Object.values(item)) : String(item ?? '')))
    .filter(Boolean)
    .join('. ');

/** Details of an error response are shown and reported, so they must not contain payment secrets or tokens. */
const hideSecrets = (key: string, value: unknown) => (/secret|token|password/i.test(key) ? undefined : value);

export const unknownErrorText = () => t('.unknown_api_error.message');
export const networkErrorText = () => t('.network_error.message');

export const unreadableResponse = (cause: unknown) => new NoResponseError(unknownErrorText(), cause);

const getMessage = (body: unknown) => {
  if (!isRecord(body)) return '';
  const { message, error, errors }: ErrorBody = body;
  if (message) return join(message);
  if (!errors && error) return join(error);
  if (!errors)
    return t('.unknown_api_error.message_with_detail', { detail: JSON.stringify(body, hideSecrets) });
  if (isRecord(errors)) return join(errors.payment) || join(errors.potential) || join(errors);
  return join(errors);
};

/** Reads an error response: a single message for alerts, and all errors for forms. Both always contain a text. */
export const readErrorBody = (body: unknown): { message: string; errors: ErrorTexts } => {
  const message = getMessage(body) || unknownErrorText();
  const errors = isRecord(body) ? body.errors : undefined;
  const hasTexts = (Array.isArray(errors) || isRecord(errors)) && join(errors) !== '';
  return { message, errors: hasTexts ? (errors as ErrorTexts) : [message] };
};
