import type { BookingType } from '@tolvik/common/bookings/types';

/** The data of a push notification. The app refetches the booking when it receives one. */
export type Push = { type: BookingType; event: string; id: string };

export const push = (type: BookingType, event: string, { public_id }: { public_id: string }): Push => ({
  type,
  event,
  id: public_id,
});
