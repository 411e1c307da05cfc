import { haircutPotential } from '../bookings/booking.fixture';
import { createUniverse } from '../pricing/universe.fixture';
import { createBasketFromBooking, createCleaningBasketFromBooking } from './basketFromBooking';
import { extractWantedProChoicesFromBooking } from './extractFromBooking';

it('leaves out prestations that the universe no longer sells', () => {
  const haircut = createUniverse('haircut', { woman: [{ reference: 'woman_cut', prices: 3000 }] });
  const { basketContent } = createBasketFromBooking(haircutPotential, haircut);
  expect(basketContent).toEqual([{ reference: 'woman', prestations: ['woman_cut'] }]);
});

it('has no appointment when the booking has none', () => {
  const basket = createCleaningBasketFromBooking({ ...haircutPotential, appointment: null });
  expect(basket.appointment.primary).toBeNull();
  expect(basket.appointmentDate).toBeNull();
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
