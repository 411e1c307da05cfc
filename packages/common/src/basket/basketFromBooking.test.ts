import { cleaningOrder, haircutPotential } from '../bookings/booking.fixture';
import { createUniverse } from '../pricing/universe.fixture';
import { commonCreateBasketFromBooking, createBasketFromBooking } from './basketFromBooking';
import { extractWantedProChoicesFromBooking } from './extractFromBooking';

it('leaves out prestations that the universe no longer sells', () => {
  const haircut = createUniverse('haircut', { woman: [{ reference: 'woman_cut', prices: 3000 }] });
  const { basketContent } = createBasketFromBooking(haircutPotential, haircut);
  expect(basketContent).toEqual([{ reference: 'woman', prestations: ['woman_cut'] }]);
});

it('has no appointment when the booking has none', () => {
  const basket = commonCreateBasketFromBooking({ ...haircutPotential, appointment: null });
  expect(basket.appointment.primary).toBeNull();
  expect(basket.appointmentDate).toBeNull();
});

it.each([
  ['the day of the first session when all are modified', {}, '2026-06-29'],
  [
    'the day of the opened session when only that one is modified',
    { shouldUpdateAllOccurrences: false },
    '2026-07-13',
  ],
  ['no day when the appointment is cleared', { clearAppointments: true }, undefined],
])('selects %s', (_, options, day) => {
  const { appointmentDate } = commonCreateBasketFromBooking(cleaningOrder, options);
  expect(appointmentDate?.format('YYYY-MM-DD')).toBe(day);
});

it('keeps the pros that the customer wanted, not the excluded ones', () => {
  const pro = { id: 7, public_id: 'pro_7', first_name: 'Anna', gender: 'woman' } as const;
  const choices = extractWantedProChoicesFromBooking({
    pro_choices: [
      { pro, choice: 'only' },
      { pro, choice: 'except' },
    ],
  });
  expect(choices).toEqual([{ id: 7, source: 'previous_pro', pro, value: 'only' }]);
});
