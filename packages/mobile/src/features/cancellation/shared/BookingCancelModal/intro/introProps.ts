/*
 * Shared by both introductions; data can be missing while loading or after an error.
 */
import type { Booking, CancellationInfo } from '@tolvik/common/bookings/types';
import type { CancelChoices } from '../useCancelChoices';

export type IntroProps = {
  booking: Booking;
  choices: CancelChoices;
  cancellationInfo: { data?: CancellationInfo[]; error: Error | null };
};
