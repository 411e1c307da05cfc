import { useContext } from 'react';
import { useGetBooking } from '@/data/queries/bookings';
import { useGetBookingMessages } from '@/data/queries/messages';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { Failure } from '../../Failure';
import { BookingShowTabsContext } from '../BookingShowTabsContext';
import { BOOKING_MESSAGES_TEST_ID, Conversation } from './Conversation';

/** The conversation about a booking. For a request that a pro has accepted, this is the conversation of the order. */
export function BookingMessages() {
  const { bookingId, bookingType } = useContext(BookingShowTabsContext);
  const { data: booking, error } = useGetBooking(bookingId, bookingType);
  // Requested together with the order. A potential may have become an order with another id.
  useGetBookingMessages({ bookingId, bookingType, options: { enabled: bookingType === 'order' } });
  // If a refetch fails, the conversation stays: the customer may be writing a message.
  if (booking) return <Conversation booking={booking} />;
  return error ? <Failure error={error} testID={BOOKING_MESSAGES_TEST_ID} /> : <ScreenLoader />;
}
