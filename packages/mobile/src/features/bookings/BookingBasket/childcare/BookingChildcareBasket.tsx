import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { BookedBasketProps } from '../bookedBasketProps';
import { priceChildcareBooking } from './priceChildcareBooking';
import { RecurringBasket } from './RecurringBasket';
import { SpotBasket } from './SpotBasket';

/** Regular childcare has a monthly price, occasional childcare a price per appointment. */
export function BookingChildcareBasket({ booking, universe, children }: BookedBasketProps) {
  const Basket = isRecurringChildcare(booking) ? RecurringBasket : SpotBasket;
  return (
    <Basket booking={booking} prices={priceChildcareBooking(booking, universe)}>
      {children}
    </Basket>
  );
}
