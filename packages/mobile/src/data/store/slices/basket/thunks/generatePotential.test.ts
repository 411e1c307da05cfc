/*
 * Checks the request body that `generatePotential` builds from a handmade state, without a store
 * or a network. The helper `send` puts the given basket fields over the initial basket, so a test
 * names just the fields that matter to it. Most cases are tables that hold a description, the
 * expected value and the input. An expected `undefined` means that the field is missing from the
 * body, which is different from `false`.
 */
import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { cleaningOrder, haircutPotential, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import type { ProChoice } from '@tolvik/common/pros/types';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import type { User } from '@/data/session/user';
import * as config from '../../config';
import * as universes from '../../universes';
import * as users from '../../users/state';
import { generatePotential } from './generatePotential';

// The tests of unpriced baskets compare the English error text, so the translations must be set
// before they run.
setI18nConfig({ translations: mobile, locale: 'en' });

/**
 * `woman_cut` has one price for the zones, while `woman_color` is priced for zone 1 alone. A
 * basket with both can therefore be priced in zone 1 but not in zone 2.
 */
const haircut = createUniverse('haircut', {
  woman: [
    { reference: 'woman_cut', prices: 3000 },
    { reference: 'woman_color', prices: [[1, 5000]] },
  ],
});

/**
 * The category is called `spot`, while the basket in the last test calls its group `babysitting`.
 * That difference is what the last test needs.
 */
const childcare = createUniverse('childcare', { spot: [{ reference: 'babysitting_day', prices: 2000 }] });

/** Returns the request as the server receives it, without `undefined` fields. */
const send = (basket: Partial<BasketState>, customer: Partial<User> = {}) => {
  // The catalogue holds two universes, so `sports_coaching` counts as not available.
  const state = {
    basket: { ...INITIAL_BASKET, ...basket },
    universes: { ...universes.initialState, all: [haircut, childcare] },
    users: { ...users.initialState, current: customer },
    config: config.initialState,
  };
  return JSON.parse(JSON.stringify(generatePotential(state)));
};

/**
 * The same cleaning without the recurrence, so that the two cleaning rows differ in nothing else.
 */
const spotCleaning = { ...regularCleaning, is_recurrent: false };

it.each<[string, true | undefined, Partial<BasketState>]>([
  ['a haircut', true, {}],
  ['a one-off cleaning', true, { universe: 'cleaning', cleaningPrestation: spotCleaning }],
  ['a regular cleaning', undefined, { universe: 'cleaning', cleaningPrestation: regularCleaning }],
  ['childcare', undefined, { universe: 'childcare' }],
  ['a changed booking', undefined, { mode: 'modifyPrestations' }],
  ['a customer who did not select it', undefined, { isMembershipRequested: false }],
])('requests the membership for %s: %s', (_, expected, basket) => {
  // The request for a membership comes before the spread, so the last row can override it with
  // `false`.
  expect(send({ isMembershipRequested: true, ...basket }).membership_requested).toBe(expected);
});

it('does not request a second membership', () => {
  const membership = { public_id: 'mem_1', origin: 'paid', status: 'active', created_at: '' } as const;
  // The first row of the table above sends the same basket without a membership and expects
  // `true`, so the membership alone makes the difference here.
  const member = { email: 'ana@tolvik.test', membership: { ...membership, has_subscription_id: true } };
  expect(send({ isMembershipRequested: true }, member)).not.toHaveProperty('membership_requested');
});

// The field needs a recurring basket, a previous booking and an order. The first row has the three
// of them. The second has a recurrence of 0, the third has a potential instead of an order, and
// the fourth has no previous booking.
it.each<[string, boolean | undefined, Booking | null, number]>([
  ['a regular order', false, cleaningOrder, 0.5],
  ['an order that becomes a single session', undefined, cleaningOrder, 0],
  ['a request without a pro yet', undefined, { ...haircutPotential, universe: 'cleaning' }, 1],
  ['a new request', undefined, null, 1],
])('sends `update_recurrence` for %s: %s', (_, expected, current, weekly_recurrence) => {
  const bookingToModify = { ...INITIAL_BASKET.bookingToModify, current };
  const basket = {
    universe: 'cleaning',
    weekly_recurrence,
    bookingToModify,
    updateAllOccurrences: false,
  } as const;
  // `updateAllOccurrences` is `false` in each row, so `false` shows that the field was sent and
  // `undefined` that it was left out.
  expect(send(basket).update_recurrence).toBe(expected);
});

it.each<[string, string, Partial<BasketState>]>([
  ['an invalid code in a new booking', '', {}],
  ['the code of a booking that is being changed', 'SUMMER', { mode: 'modification' }],
])('sends the promo code for %s: "%s"', (_, code, basket) => {
  // Both rows hold the same promotion, so the mode alone decides which code is sent.
  const promotion = { ...INITIAL_BASKET.promotion, code: 'SUMMER', amount: 700 };
  expect(send({ promotion, ...basket }).promo_code).toBe(code);
});

it.each<[string, boolean | undefined, Partial<BasketState>]>([
  ['a cleaning at home', true, { universe: 'cleaning' }],
  [
    'a customer who was not asked',
    undefined,
    { universe: 'cleaning', isInstantTaxCreditSelected: undefined },
  ],
  ['a customer who does not want it', false, { universe: 'cleaning', isInstantTaxCreditSelected: false }],
  ['a cleaning for somebody else', undefined, { universe: 'cleaning', isBookingForSelf: false }],
  ['a haircut', undefined, {}],
])('requests the tax credit for %s: %s', (_, expected, basket) => {
  // For a customer who was not asked, the field is set to `undefined` and disappears in the JSON.
  // For the haircut and the booking for somebody else it is not added at all. A refusal is sent as
  // `false`.
  expect(send({ isInstantTaxCreditSelected: true, ...basket }).instant_tax_credit_interested).toBe(expected);
});

it('sends the choices of pros, and the pros that were offered', () => {
  const pro = { id: 7, public_id: 'pro_7', first_name: 'Anna', gender: 'woman' } as const;
  const choice = { id: 7, pro, source: 'previous_pro' } as const;
  const prosSelection = [{ public_id: 'pro_7', source: 'previous_pro' } as const];
  // The third choice has no `value` and must not be sent. The second has id 8 although its `pro`
  // has id 7, which shows that the id of the choice is used.
  const proChoices: ProChoice[] = [
    { ...choice, value: 'only' },
    { ...choice, id: 8, value: 'except' },
    { ...choice, id: 9 },
  ];
  const request = send({ proChoices, prosSelection });
  expect(request.pro_choices_attributes).toEqual([
    { pro_account_id: 7, choice: 'only', source: 'previous_pro' },
    { pro_account_id: 8, choice: 'except', source: 'previous_pro' },
  ]);
  expect(request.selected_pros).toEqual(prosSelection);
  // Without choices the list is still sent, but empty, whereas `selected_pros` is left out.
  expect(send({})).toMatchObject({ pro_choices_attributes: [] });
  expect(send({})).not.toHaveProperty('selected_pros');
});

it.each<[string, boolean, Partial<BasketState>]>([
  ['a service of the catalogue', true, { zone: 1 }],
  ['a service without a price in the zone', false, { zone: 2 }],
  ['a universe that is not available', false, { zone: 1, universe: 'sports_coaching' }],
])('creates a request for %s: %s', (_, isSent, basket) => {
  const basketContent = [{ reference: 'woman', prestations: ['woman_cut', 'woman_color'] }];
  // A function, because `toThrow` has to make the call itself to catch the error.
  const request = () => send({ basketContent, ...basket });
  if (isSent) expect(request().prestation_groups).toBe('0.woman_cut,0.woman_color');
  else expect(request).toThrow('An unknown error occurred');
});

// The price must be found although no category has the name of the basket's group.
it('finds childcare in every category of the catalogue', () => {
  const basketContent = [{ reference: 'babysitting', prestations: ['babysitting_day'] }];
  expect(send({ universe: 'childcare', zone: 1, basketContent }).prestation_groups).toBe('0.babysitting_day');
});
