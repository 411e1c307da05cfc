import { DateTime, parseDateTime } from '../dates/localDateTime';
import { isStringEmpty } from '../format/text';
import { translate } from '../texts/translate';
import { validateAddress, validateEmail, validateTime } from './checks';

/** Returns the error message to show under the input, or undefined if the value is valid. */
export type Validator<Value> = (value: Value) => string | undefined;

const t = translate('inputs');

const createValidator =
  <Value>(
    passes: (value: Value) => boolean,
    field: string,
    rule: string,
    bound?: string | number,
  ): Validator<Value> =>
  (value) =>
    passes(value) ? undefined : t(`.${field}.errors.${rule}`, { value: bound });

export const required = (field: string) =>
  createValidator<unknown>(
    (value) => (typeof value === 'string' ? !isStringEmpty(value) : Boolean(value)),
    field,
    'required',
  );

/** A text of exactly `length` characters is still too short. */
export const tooShort = (field: string, length: number) =>
  createValidator<string | null | undefined>(
    (value) => (value ?? '').length > length,
    field,
    'too_short',
    length,
  );

export const greaterThanOrEqual = (field: string, limit: number) =>
  createValidator<number | null | undefined>(
    (value) => Boolean(value) && Number(value) >= limit,
    field,
    'greater_than_or_equal',
    limit,
  );

export const timeValidator = (field: string) => createValidator(validateTime, field, 'valid_time');
export const emailValidator = (field: string) => createValidator(validateEmail, field, 'invalid');
export const addressValidator = (field: string) => createValidator(validateAddress, field, 'invalid');

type DateTimeValue = DateTime | string | null | undefined;

const readDateTime = (value: DateTimeValue, pattern: string) =>
  value instanceof DateTime ? value : parseDateTime(value ?? '', pattern, false);

export const afterThanOrEqual = (field: string, reference: DateTime, getFormat: () => string) =>
  createValidator<DateTimeValue>(
    (value) => readDateTime(value, getFormat()).isSameOrAfter(reference),
    field,
    'after_than_or_equal',
    reference.format(getFormat()),
  );

export const beforeThanOrEqual = (field: string, reference: DateTime, getFormat: () => string) =>
  createValidator<DateTimeValue>(
    (value) => readDateTime(value, getFormat()).isSameOrBefore(reference),
    field,
    'before_than_or_equal',
    reference.format(getFormat()),
  );

/** Returns the first error, in the order of the validators. */
export const compose =
  <Value>(...validators: (Validator<Value> | null | undefined | false)[]): Validator<Value> =>
  (value) => {
    for (const validate of validators) {
      const message = validate ? validate(value) : undefined;
      if (message !== undefined) return message;
    }
  };
