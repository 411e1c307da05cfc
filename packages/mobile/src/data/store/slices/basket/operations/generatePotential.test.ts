import type { BasketState } from '@tolvik/common/bookings/basketState';
import { cleaningOrder, haircutPotential, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { INITIAL_BASKET } from '@tolvik/common/bookings/initialBasket';
import type { Booking } from '@tolvik/common/bookings/types';
import type { User } from '@/data/session/user';
import * as universes from '../../universes';
import * as users from '../../users/state';
import { generatePotential } from './generatePotential';

/** As the marketplace receives it: without what JSON leaves out. */
const send = (basket: Partial<BasketState>, customer: Partial<User> = {}) => {
  const state = {
    basket: { ...INITIAL_BASKET, ...basket },
    universes: universes.initialState,
    users: { ...users.initialState, current: customer },
  };
  return JSON.parse(JSON.stringify(generatePotential({ state, hasMembership: false, config: undefined })));
};

const spotCleaning = { ...regularCleaning, is_recurrent: false };

it.each<[string, Partial<BasketState>, true | undefined]>([
  ['a haircut', {}, true],
  ['a one-off cleaning', { universe: 'cleaning', cleaningPrestation: spotCleaning }, true],
  ['a regular cleaning', { universe: 'cleaning', cleaningPrestation: regularCleaning }, undefined],
  ['childcare', { universe: 'childcare' }, undefined],
  ['a changed booking', { mode: 'modifyPrestations' }, undefined],
  ['someone who did not ask', { isMembershipRequested: false }, undefined],
])('asks for the membership or not: %s', (_, basket, expected) => {
  expect(send({ isMembershipRequested: true, ...basket }).membership_requested).toBe(expected);
});

it('asks for no second membership', () => {
  const membership = { public_id: 'mem_1', origin: 'paid', status: 'active', created_at: '' } as const;
  const member = { email: 'ana@tolvik.test', membership: { ...membership, has_subscription_id: true } };
  expect(send({ isMembershipRequested: true }, member)).not.toHaveProperty('membership_requested');
});

it.each<[string, Booking | object, number, boolean | undefined]>([
  ['a regular order', cleaningOrder, 0.5, false],
  ['an order that becomes a single session', cleaningOrder, 0, undefined],
  ['a request without a pro yet', { ...haircutPotential, universe: 'cleaning' }, 1, undefined],
  ['a new request', {}, 1, undefined],
])('says which sessions change: %s', (_, current, weekly_recurrence, expected) => {
  const bookingToModify = { ...INITIAL_BASKET.bookingToModify, current };
  const basket = {
    universe: 'cleaning',
    weekly_recurrence,
    bookingToModify,
    updateAllOccurrences: false,
  } as const;
  expect(send(basket).update_recurrence).toBe(expected);
});

it.each<[string, Partial<BasketState>, string]>([
  ['a refused one of a new request', {}, ''],
  ['that of a booking which is changed', { mode: 'modification' }, 'SUMMER'],
])('sends a code or not: %s', (_, basket, code) => {
  const promotion = { ...INITIAL_BASKET.promotion, code: 'SUMMER', amount: 700 };
  expect(send({ promotion, ...basket }).promo_code).toBe(code);
});

it.each<[string, Partial<BasketState>, true | undefined]>([
  ['a cleaning at home', { universe: 'cleaning' }, true],
  ['a cleaning for somebody else', { universe: 'cleaning', isBookingForSelf: false }, undefined],
  ['a haircut', {}, undefined],
])('sends the wish for the tax credit or not: %s', (_, basket, expected) => {
  expect(send({ isInstantTaxCreditSelected: true, ...basket }).instant_tax_credit_interested).toBe(expected);
});

it('sends the wishes about pros and who could be wished for', () => {
  const pro = { id: 7, public_id: 'pro_7', first_name: 'Anna', gender: 'woman' } as const;
  const choice = { id: 7, pro, source: 'previous_pro' } as const;
  const prosSelection = [{ public_id: 'pro_7', source: 'previous_pro' } as const];
  const request = send({ proChoices: [{ ...choice, value: 'only' }, choice], prosSelection });
  expect(request.pro_choices_attributes).toEqual([
    { pro_account_id: 7, choice: 'only', source: 'previous_pro' },
  ]);
  expect(request.selected_pros).toEqual(prosSelection);
  expect(send({})).toMatchObject({ pro_choices_attributes: [] });
  expect(send({})).not.toHaveProperty('selected_pros');
});
