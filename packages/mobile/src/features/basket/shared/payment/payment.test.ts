/*
 * Tests the pure helpers of the payment: which method is selected, which error lines are shown and
 * how Apple Pay prices are written. The cases are tables, and they share one fixed date and the
 * English mobile texts set up in `beforeAll`.
 */
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { ApiError } from '@/core/http/ApiError';
import { formatPriceForApplePay } from './applePay';
import { getPaymentChoice, type PaymentChoice } from './paymentChoice';
import { potentialErrors } from './potentialErrors';

// The error cases match an English sentence and the card cases depend on today's date, so both are
// fixed before any case runs.
beforeAll(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  // The last day of March checks the month limit: a card that expires in 3/2027 still counts as
  // valid, while one from 2026 doesn't.
  jest.useFakeTimers({ now: new Date('2027-03-31T12:00:00Z') });
});
afterAll(() => jest.useRealTimers());

/** Cards whose id begins with "old" have expired. */
const card = (stripe_id: string) => ({
  stripe_id,
  brand: 'Visa',
  last_4: '4242',
  exp_month: 3,
  exp_year: stripe_id.startsWith('old') ? 2026 : 2027,
  removable: true,
});
const saved = (creditCardId: string): PaymentChoice => ({ method: 'existing_credit_card', creditCardId });
const NEW_CARD: PaymentChoice = { method: 'new_credit_card' };
const APPLE_PAY: PaymentChoice = { method: 'apple_pay' };

// The ids run from oldest to newest. For `a`, `b`, `old`, the search from the end skips `old`,
// which has expired, and finds `b`. For `old`, `old2` it finds no valid card, so the last one,
// `old2`, is taken.
it.each<[string, PaymentChoice, string[], boolean, PaymentChoice]>([
  ['the newest card by default', {}, ['a', 'b'], true, saved('b')],
  ['the newest card that has not expired', {}, ['a', 'b', 'old'], true, saved('b')],
  ['an expired card if there is no other', {}, ['old', 'old2'], true, saved('old2')],
  ['an expired card if it was chosen', saved('old'), ['old', 'a'], true, saved('old')],
  ['no method without a saved card', {}, [], true, {}],
  ['the chosen card when the list grows', saved('a'), ['a', 'b'], true, saved('a')],
  ['another card when the chosen one was deleted', saved('a'), ['b'], true, saved('b')],
  ['the new card when the list of saved cards changes', NEW_CARD, ['a', 'b'], true, NEW_CARD],
  ['Apple Pay while it is available', APPLE_PAY, ['a'], true, APPLE_PAY],
  ['a saved card when Apple Pay is not available', APPLE_PAY, ['a'], false, saved('a')],
])('selects %s', (_, chosen, ids, canPayWithApplePay, expected) => {
  expect(getPaymentChoice(chosen, { creditCards: ids.map(card), canPayWithApplePay })).toEqual(expected);
});

// Errors come as a plain list or as an object by field. In the payment case, `payment` is the
// first key but its line is expected last, since it is taken out and added after the others.
it.each([
  ['the booking', ['Too late', 'Too far'], ['Too late', 'Too far']],
  ['the booking in an object', { potential: ['Too late', 'Too far'] }, ['Too late', 'Too far']],
  [
    'the payment',
    { payment: 'card expired', potential: ['Too late'] },
    ['Too late', expect.stringMatching(/failed for the following reason: card expired/)],
  ],
  [
    'any other field',
    { zip_code: ['Nobody works there'], phone: 'Invalid' },
    ['Nobody works there', 'Invalid'],
  ],
])('lists the errors of %s', (_, errors, expected) => {
  expect(potentialErrors(new ApiError('', 422, errors, {}))).toEqual(expected);
});

// Amounts are whole cents, and two decimals and a leading zero are expected even below one unit: 5
// gives 0.05.
it.each([
  [250, '2.50'],
  [5, '0.05'],
  [0, '0.00'],
])('formats %d cents for Apple Pay', (cents, expected) => {
  expect(formatPriceForApplePay(cents)).toBe(expected);
});
