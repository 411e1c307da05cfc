import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { BookedPro, Booking, OrderRecord } from '@tolvik/common/bookings/types';
import { getCancelReasons, type RecurrentOrderCancelOption } from './cancelReasons';

const request = (universe: Booking['universe'], fields: Partial<Booking> = {}) =>
  ({ ...haircutPotential, universe, prestations: [], ...fields }) as Booking;
const order = (universe: Booking['universe'], fields: Partial<OrderRecord> = {}): Booking => ({
  ...cleaningOrder,
  universe,
  weekly_recurrence: null,
  prestations: [],
  recurrence_orders: [],
  ...fields,
});

const regular: Partial<OrderRecord> = {
  prestations: [['recurring_childcare']],
  youngest_child_age: 'more_than_6',
};
const { recurrence_orders } = cleaningOrder;
const COMMON_REASONS = 'other_solution_other needs_changed too_expensive';

it.each<[string, Booking, RecurrentOrderCancelOption | undefined, string]>([
  [
    'a request for a massage',
    request('massage'),
    undefined,
    'unexpected_event confused_about_next_step duplicate other',
  ],
  [
    'sports coaching',
    order('sports_coaching'),
    undefined,
    'unexpected_event duplicate wants_other_pro asked_by_pro other',
  ],
  [
    'a request for one cleaning',
    request('cleaning'),
    undefined,
    'unexpected_event confused_about_next_step duplicate other',
  ],
  [
    'a request for a regular cleaning',
    request('cleaning', { weekly_recurrence: 1 }),
    undefined,
    'unexpected_event confused_about_next_step duplicate itc_issue other',
  ],
  [
    'one cleaning',
    order('cleaning'),
    undefined,
    'unexpected_event duplicate wants_other_pro asked_by_pro other',
  ],
  [
    'one session of a regular cleaning',
    cleaningOrder,
    'only_this',
    'unexpected_event duplicate asked_by_pro other',
  ],
  [
    'all sessions of a regular cleaning',
    cleaningOrder,
    'all',
    'unexpected_event duplicate wants_other_pro asked_by_pro itc_issue other',
  ],
  ['occasional childcare', order('childcare'), undefined, 'other'],
  [
    'a request for regular childcare',
    request('childcare', { prestations: regular.prestations }),
    undefined,
    `${COMMON_REASONS} duplicate simulation not_eligible other`,
  ],
  [
    'a first meeting with a nanny',
    order('childcare', regular),
    undefined,
    `${COMMON_REASONS} itc_issue lack_pro_information confused_about_next_step other`,
  ],
  [
    'one session of regular childcare',
    order('childcare', { ...regular, recurrence_orders }),
    'only_this',
    'unexpected_event other',
  ],
  [
    'all sessions of regular childcare',
    order('childcare', { ...regular, recurrence_orders }),
    'all',
    `${COMMON_REASONS} itc_issue wants_other_pro complicated_management other`,
  ],
  ['a universe that this version does not know', request('gardening' as Booking['universe']), undefined, ''],
])('lists the reasons to cancel %s', (_, booking, recurrentOrderCancelOption, values) => {
  const reasons = getCancelReasons({ booking, recurrentOrderCancelOption });
  expect(reasons.map(({ value }) => value).join(' ')).toBe(values);
});

it.each<[string, Booking['universe'], BookedPro['gender'], boolean, string[]]>([
  ['a male cleaner before the first session', 'cleaning', 'man', false, ['pro_gender', 'wants_other_pro']],
  ['a male cleaner after the first session', 'cleaning', 'man', true, []],
  ['a female cleaner', 'cleaning', 'woman', false, []],
  ['a hairdresser', 'haircut', 'man', false, []],
])('lists the sub-reasons to replace %s', (_, universe, gender, has_delivered_orders, values) => {
  const pro: BookedPro = { public_id: 'pro_1', first_name: 'Alex', gender, profile_picture: null };
  const booking = order(universe, { pro, potential: { created_at: '', has_delivered_orders } });
  const reason = getCancelReasons({ booking }).find(({ value }) => value === 'wants_other_pro');
  expect(reason?.subReasons.map(({ value }) => value)).toEqual(values);
});
