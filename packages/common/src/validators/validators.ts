import { DateTime, parseDateTime } from '../dates/localDateTime';
import { isStringEmpty } from '../format/text';
import type { TextKey } from '../texts/TextKey';
import { translate } from '../texts/translate';
import { validateAddress, validateEmail, validateTime } from './checks';

/** Returns the error message to show under the input, or undefined if the value is valid. */
export type Validator<Value> = (value: Value) => string | undefined;

const t = translate('inputs');

type ErrorKey = Extract<TextKey<'inputs'>, `.${string}.errors.${string}`>;
/** The inputs that have an error message for `Rule`. */
type FieldWith<Rule extends string> = ErrorKey extends infer Key
  ? Key extends `.${infer Field}.errors.${Rule}`
    ? Field
    : never
  : never;

const createValidator =
  <Value>(passes: (value: Value) => boolean, error: ErrorKey, bound?: string | number): Validator<Value> =>
  (value) =>
    passes(value) ? undefined : t(error, { value: bound });

export const required = (field: FieldWith<'required'>) =>
  createValidator<unknown>(
    (value) => (typeof value === 'string' ? !isStringEmpty(value) : Boolean(value)),
    `.${field}.errors.required`,
  );

/** A text of exactly `length` characters is still too short. */
export const tooShort = (field: FieldWith<'too_short'>, length: number) =>
  createValidator<string | null | undefined>(
    (value) => (value ?? '').length > length,
    `.${field}.errors.too_short`,
    length,
  );

export const greaterThanOrEqual = (field: FieldWith<'greater_than_or_equal'>, limit: number) =>
  createValidator<number | null | undefined>(
    (value) => Boolean(value) && Number(value) >= limit,
    `.${field}.errors.greater_than_or_equal`,
    limit,
  );

export const timeValidator = (field: FieldWith<'valid_time'>) =>
  createValidator(validateTime, `.${field}.errors.valid_time`);
export const emailValidator = (field: FieldWith<'invalid'>) =>
  createValidator(validateEmail, `.${field}.errors.invalid`);
export const addressValidator = (field: FieldWith<'invalid'>) =>
  createValidator(validateAddress, `.${field}.errors.invalid`);

type DateTimeValue = DateTime | string | null | undefined;

const readDateTime = (value: DateTimeValue, pattern: string) =>
  value instanceof DateTime ? value : parseDateTime(value ?? '', pattern, false);

export const afterThanOrEqual = (
  field: FieldWith<'after_than_or_equal'>,
  reference: DateTime,
  getFormat: () => string,
) =>
  createValidator<DateTimeValue>(
    (value) => readDateTime(value, getFormat()).isSameOrAfter(reference),
    `.${field}.errors.after_than_or_equal`,
    reference.format(getFormat()),
  );

export const beforeThanOrEqual = (
  field: FieldWith<'before_than_or_equal'>,
  reference: DateTime,
  getFormat: () => string,
) =>
  createValidator<DateTimeValue>(
    (value) => readDateTime(value, getFormat()).isSameOrBefore(reference),
    `.${field}.errors.before_than_or_equal`,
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
