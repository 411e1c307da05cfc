import type { Booking, Serialized } from '@tolvik/common/bookings/types';
import { tryOrReport } from '@/integrations/tryOrReport';

/** Tracks a booking in the outside services. Gets the booking as the server has sent it. */
export type TrackingCallback<Kind extends Booking> = (booking: Serialized<Kind>) => unknown;

/** Never throws: tracking errors must not affect the booking. */
export const track = <Received>(callback: ((booking: Received) => unknown) | undefined, booking: Received) =>
  tryOrReport(() => callback?.(booking));
