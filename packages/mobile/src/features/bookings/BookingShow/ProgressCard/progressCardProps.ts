import type { Booking } from '@tolvik/common/bookings/types';

/** The props of all progress cards. Some cards ignore some of them. */
export type ProgressCardProps = {
  booking: Booking;
  openGiveTipModal: () => void;
};
