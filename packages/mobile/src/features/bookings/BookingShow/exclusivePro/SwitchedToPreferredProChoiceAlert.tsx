import type { Booking } from '@tolvik/common/bookings/types';

export type SwitchedToPreferredProChoiceAlertProps = {
  booking: Booking;
  switchToPreferredProsError?: Error | null;
};

/** What became of the wish for other pros. */
export const SwitchedToPreferredProChoiceAlert = (_: SwitchedToPreferredProChoiceAlertProps) => null;
