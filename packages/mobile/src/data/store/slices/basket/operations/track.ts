import type { Booking, Serialized } from '@tolvik/common/bookings/types';
import { tryOrReport } from '@/integrations/tryOrReport';

/** Tells the outside services of a booking, as the marketplace sent it. */
export type TrackingCallback<Kind extends Booking> = (booking: Serialized<Kind>) => unknown;

/** A booking is made or changed whether or not somebody counts it: no failure gets out of here. */
export const track = <Kind extends Booking>(
  callback: TrackingCallback<Kind> | undefined,
  booking: Serialized<Kind>,
) => tryOrReport(() => callback?.(booking));
