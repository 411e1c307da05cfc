import type { BasketState } from '@tolvik/common/basket/basketState';
import { cleaningOption, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { formateDateForAPI } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import type { ProChoiceValue } from '@tolvik/common/pros/types';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { reset } from '../actions';
import { fetchTimeSlots, setAppointmentDate } from './timeSlots';

const ROUTE = 'GET /customer/time_slots';

beforeEach(openPhone);
afterEach(closePhone);

const fill = (fields: Partial<BasketState>) =>
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: fields });
const getSlots = () => store.getState().basket.closedTimeSlots;
const getEarliest = () => formateDateForAPI(getSlots().minAppointment ?? '');
const inHours = (hours: number) => localDateTime().startOf('minute').add(hours, 'hour');
const mockSlots = (data: object) => marketplace.mockResponse(ROUTE, { body: { data }, times: 1 });
const withClosedSlots = (...slots: DateTime[]) => ({ closed_time_slots: slots.map(formateDateForAPI) });
const hoursAhead = () => getSlots().all.map((slot) => Math.round(slot.diff(localDateTime(), 'hour', true)));

const createProChoice = (value: ProChoiceValue, id = 1) => {
  const pro = { id, public_id: `pro_${id}`, first_name: 'Anna', gender: 'woman' } as const;
  return { id, pro, value, source: 'previous_pro' } as const;
};

it('only sends the fields that the basket contains', async () => {
  await store.dispatch(fetchTimeSlots());
  expect(marketplace.requests[0]?.query).toEqual({ universe: 'haircut', exclusive_pro: 'false' });
});

it('sends the pros, the services and the recurrence of a cleaning', async () => {
  fill({
    universe: 'cleaning',
    address: { zip_code: '75009' },
    cleaningPrestation: regularCleaning,
    cleaningPrestationOptions: [cleaningOption('ironing')],
    weekly_recurrence: 0,
    proGender: 'woman',
    proChoices: [createProChoice('only'), createProChoice('except', 2)],
  });
  await store.dispatch(fetchTimeSlots(localDateTime('2026-07-07T00:00:00')));
  expect(marketplace.requests[0]?.query).toEqual({
    zip_code: '75009',
    universe: 'cleaning',
    date: '2026-07-07T00:00:00+02:00',
    prestations: ['recurring_house_cleaning', 'ironing'],
    pro_gender: 'woman',
    exclusive_pro: 'true',
    pro_choice_sources: ['previous_pro'],
    weekly_recurrence: '0',
  });
});

it('keeps the closed slots of the next two days from earlier responses, each of them once', async () => {
  const repeated = inHours(30);
  mockSlots({
    ...withClosedSlots(inHours(-1), repeated, inHours(47), inHours(49)),
    min_appointment: '2026-07-07 10:00:00',
    min_appointment_delay: 120,
  });
  await store.dispatch(fetchTimeSlots());
  mockSlots({ ...withClosedSlots(repeated, inHours(72)), min_appointment_delay: 0 });
  await store.dispatch(fetchTimeSlots());
  expect(hoursAhead()).toEqual([30, 47, 72]);
  expect(getSlots()).toMatchObject({ isLoading: false, isLoaded: true, minAppointmentDelay: 120 });
  expect(getEarliest()).toBe('2026-07-07 10:00:00');
});

it('ignores a response that arrives after the universe has changed', async () => {
  mockSlots(withClosedSlots(inHours(30)));
  const request = store.dispatch(fetchTimeSlots());
  store.dispatch(reset('cleaning'));
  await request;
  expect(getSlots().all).toEqual([]);
});

it('keeps the known slots when the server fails', async () => {
  mockSlots(withClosedSlots(inHours(30)));
  await store.dispatch(fetchTimeSlots());
  marketplace.mockResponse(ROUTE, { status: 500, body: { errors: ['Broken'] } });
  await store.dispatch(fetchTimeSlots());
  expect(getSlots()).toMatchObject({ isLoading: false, errors: ['Broken'] });
  expect(hoursAhead()).toEqual([30]);
});

describe('when a day is selected', () => {
  const today = localDateTime().startOf('day');

  it.each([
    ['tomorrow', false, 1, 1],
    ['in two days', true, 1, 2],
    ['in five days', true, 1, 5],
    ['in six days', false, 1, 6],
    ['on the earliest day', true, 10, 10],
    ['four days after the earliest', false, 10, 14],
  ])('fetches its time slots (%s): %s', (_, isFetched, earliest, chosen) => {
    const minAppointment = today.add(earliest, 'day').set({ hour: 14 });
    fill({ closedTimeSlots: { ...getSlots(), minAppointment } });
    store.dispatch(setAppointmentDate(today.add(chosen, 'day').set({ hour: 10 })));
    expect(store.getState().basket.appointmentDate?.isSame(today.add(chosen, 'day'))).toBe(true);
    expect(getSlots().isLoading).toBe(isFetched);
  });
});
