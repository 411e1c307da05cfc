import { cleaningOrder } from '../bookings/booking.fixture';
import { extractChildcareCriteriaFromBooking } from './bookedCriteria';

it('lists the criteria of a childcare booking, and none for other universes', () => {
  const childcare = {
    ...cleaningOrder,
    universe: 'childcare' as const,
    with_car: true,
    with_cleaning: false,
  };
  expect(extractChildcareCriteriaFromBooking(childcare)).toEqual([
    'with_proximity',
    'with_reference',
    'with_car',
  ]);
  expect(extractChildcareCriteriaFromBooking({ ...childcare, universe: 'cleaning' })).toEqual([]);
});
