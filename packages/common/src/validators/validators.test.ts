import { getStandardTimeFormat } from '../dates/formatTime';
import { localDateTime } from '../dates/localDateTime';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import {
  afterThanOrEqual,
  beforeThanOrEqual,
  compose,
  greaterThanOrEqual,
  required,
  timeValidator,
  tooShort,
} from './validators';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'fr' }));

it('requires a value', () => {
  const validate = required('date');
  expect(['   ', 0, undefined].map(validate)).toEqual(Array(3).fill('La date est obligatoire'));
  expect(['a', 1].map(validate)).toEqual([undefined, undefined]);
});

it('requires more characters than the given length', () => {
  const validate = tooShort('password', 5);
  expect(validate('abcde')).toBe('Le mot de passe est trop court');
  expect(validate('abcdef')).toBeUndefined();
});

it('requires a minimum, and names it in the error message', () => {
  const validate = greaterThanOrEqual('end_time', 3);
  expect([0, 2, undefined].map(validate)).toEqual(Array(3).fill('La garde doit durer 3h au minimum'));
  expect(validate(3)).toBeUndefined();
});

it('accepts the bound itself, and names it in the error message', () => {
  const bound = localDateTime('2026-07-01T09:30:00');
  const isAfter = afterThanOrEqual('start_time', bound, getStandardTimeFormat);
  const isBefore = beforeThanOrEqual('start_time', bound, getStandardTimeFormat);
  expect([isAfter(bound), isBefore(bound)]).toEqual([undefined, undefined]);
  expect(isAfter(bound.subtract(1, 'millisecond'))).toBe("L'horaire de début doit être après 09:30");
  expect(isBefore(bound.add(1, 'millisecond'))).toBe("L'horaire de début doit être avant 09:30");
});

it('returns only the first error', () => {
  const validate = compose(required('start_time'), undefined, timeValidator('start_time'));
  expect(validate('')).toBe("L'horaire de début est obligatoire");
  expect(validate('9:30')).toBe("L'horaire saisi est invalide");
  expect(validate('09:30')).toBeUndefined();
});
