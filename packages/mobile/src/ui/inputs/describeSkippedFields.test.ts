import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { describeSkippedFields } from './describeSkippedFields';

it.each([
  ['en', 'Still needed: Ms/Mrs or Mr, First name, Address'],
  ['fr', 'À compléter : Madame ou Monsieur, Prénom, Adresse'],
] as const)('in %s, names the skipped fields by their labels', (locale, text) => {
  setI18nConfig({ translations: mobile, locale });
  const fields = [
    { name: 'salutation', isValid: false },
    { name: 'first_name', isValid: false },
    { name: 'phone', isValid: true },
    { name: 'address', isValid: false },
    { name: 'email', isValid: true },
    { name: 'password', isValid: false },
  ] as const;
  expect(describeSkippedFields(fields)).toBe(text);
});
