import { translate } from '@tolvik/common/texts/translate';
import type { ErrorTexts } from './ApiError';

const text = translate('alerts');

type ErrorBody = { message?: unknown; error?: unknown; errors?: unknown };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;
const join = (texts: unknown): string =>
  [texts]
    .flat(Infinity)
    .flatMap((item) => (isRecord(item) ? join(Object.values(item)) : String(item)))
    .join('. ');

export const unknownErrorText = () => text('.unknown_api_error.message');
export const networkErrorText = () => text('.network_error.message');

const getMessage = (body: unknown) => {
  if (!isRecord(body)) return unknownErrorText();
  const { message, error, errors }: ErrorBody = body;
  if (message) return String(message);
  if (isEmptyList(errors)) return unknownErrorText();
  if (!errors && error) return String(error);
  if (!errors) return text('.unknown_api_error.message_with_detail', { detail: JSON.stringify(body) });
  if (isRecord(errors)) return join(errors.payment || errors.potential || errors);
  return join(errors);
};

/** What a refusal says: one text for an alert, and all of its texts for a form. */
export const readErrorBody = (body: unknown): { message: string; errors: ErrorTexts } => {
  const message = getMessage(body);
  const errors = isRecord(body) ? body.errors : undefined;
  const hasTexts = isRecord(errors) || (Array.isArray(errors) && errors.length > 0);
  return { message, errors: hasTexts ? (errors as ErrorTexts) : [message] };
};
