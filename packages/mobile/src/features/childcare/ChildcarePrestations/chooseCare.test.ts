/*
 * Checks which basket answers survive a change of childcare kind, against the test store. Each
 * case fills the basket with answers, dispatches `chooseCare`, then compares the fields one by one
 * with the state from just before. It also expects a single time slot request, even when the
 * choice is unchanged.
 */
import { waitFor } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { closePhone, openPhone, requestsOf, store } from '@/testing/phone';
import { type Care, chooseCare } from './chooseCare';

beforeEach(openPhone);
afterEach(closePhone);

/**
 * These values must differ from `INITIAL_BASKET`, or a reset would leave a field unchanged and the
 * comparison below would miss it.
 */
const ANSWERS: Partial<BasketState> = {
  universe: 'childcare',
  appointment: { primary: localDateTime('2027-03-05T10:00:00'), secondary: [] },
  duration: 120,
  schedules: [{ weekday: 'monday', starts_at: '16:30', ends_at: '19:00' }],
  activities: [{ kind: 'meal', title: 'Repas' }],
  isBookingForSelf: false,
  childcareAllowanceParams: { maritalStatus: 'single', incomeLevel: 'low' },
  potentialValidation: {
    ...INITIAL_BASKET.potentialValidation,
    warnings: [{ code: 'same_session', title: 'Déjà réservé ?', description: 'À la même heure' }],
  },
};
const APPOINTMENT_FIELDS = ['appointment', 'duration', 'schedules'];
const KIND_SPECIFIC_FIELDS = [
  'activities',
  'isBookingForSelf',
  'childcareAllowanceParams',
  'potentialValidation',
];

it.each<[Care | undefined, Care, string[]]>([
  ['babysitting_day', 'babysitting_day', []],
  ['babysitting_day', 'babysitting_night', APPOINTMENT_FIELDS],
  ['babysitting_night', 'recurring_childcare', [...APPOINTMENT_FIELDS, ...KIND_SPECIFIC_FIELDS]],
  ['recurring_childcare', 'babysitting_day', [...APPOINTMENT_FIELDS, ...KIND_SPECIFIC_FIELDS]],
  ['recurring_childcare', 'recurring_childcare', []],
  [undefined, 'recurring_childcare', []],
])('a change from %s to %s resets %j', async (before, care, expected) => {
  // `undefined` stands for a basket without an earlier choice.
  const basketContent = before ? [{ reference: 'babysitting', prestations: [before] }] : [];
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: { ...ANSWERS, basketContent } });
  const answers = store.getState().basket;

  store.dispatch(chooseCare(care));
  const { basket } = store.getState();
  expect(basket.basketContent).toEqual([{ reference: 'babysitting', prestations: [care] }]);
  const names = [...APPOINTMENT_FIELDS, ...KIND_SPECIFIC_FIELDS] as (keyof BasketState)[];
  // Compared by identity, so an untouched object must stay the very same one. The result follows
  // the order of `names`, which the expected lists must share.
  expect(names.filter((name) => basket[name] !== answers[name])).toEqual(expected);

  // Loading has to end before the requests are counted.
  await waitFor(() => expect(store.getState().basket.closedTimeSlots.isLoading).toBe(false));
  expect(requestsOf('GET /customer/time_slots')).toHaveLength(1);
});
