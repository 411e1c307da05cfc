import type { BookingType } from '@tolvik/common/bookings/types';

/** What the phone is told, so that the app reads the booking again. */
export type Push = { type: BookingType; event: string; id: string };

export const push = (type: BookingType, event: string, { public_id }: { public_id: string }): Push => ({
  type,
  event,
  id: public_id,
});
