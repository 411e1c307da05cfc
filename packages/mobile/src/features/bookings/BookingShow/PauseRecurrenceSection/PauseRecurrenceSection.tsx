import type { Booking } from '@tolvik/common/bookings/types';

export type PauseRecurrenceSectionProps = { booking: Booking };

/** Lets a regular cleaning rest for a while. */
export const PauseRecurrenceSection = (_: PauseRecurrenceSectionProps) => null;
