import type { Booking } from '@tolvik/common/bookings/types';

export type CancelSectionProps = {
  booking: Booking;
  openBookingCancelModal: () => void;
  orderCancellableWithoutFeesHours: number;
};

/** Until when a booking can be cancelled for free. */
export const CancelSection = (_: CancelSectionProps) => null;
