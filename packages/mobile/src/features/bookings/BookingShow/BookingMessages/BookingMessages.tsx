import { useContext } from 'react';
import { useGetBooking } from '@/data/queries/bookings';
import { useGetBookingMessages } from '@/data/queries/messages';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { BookingShowTabsContext } from '../BookingShowTabsContext';
import { Conversation } from './Conversation';
import { ConversationError } from './ConversationError';

/** The conversation about a booking. For a request that a pro has accepted, this is the conversation of the order. */
export function BookingMessages() {
  const { bookingId, bookingType } = useContext(BookingShowTabsContext);
  const { data: booking, error } = useGetBooking(bookingId, bookingType);
  // Requested together with the order. A potential may have become an order with another id.
  useGetBookingMessages({ bookingId, bookingType, options: { enabled: bookingType === 'order' } });
  // If a refetch fails, the conversation stays: the customer may be writing a message.
  if (booking) return <Conversation booking={booking} />;
  return error ? <ConversationError error={error} /> : <ScreenLoader />;
}
