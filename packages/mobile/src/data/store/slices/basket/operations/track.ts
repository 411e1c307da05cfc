import type { Booking, Received } from '@tolvik/common/bookings/types';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { toError } from '@/data/http/errors';

/** Tells the outside services of a booking, as the marketplace sent it. */
export type TrackingCallback<Kind extends Booking> = (booking: Received<Kind>) => unknown;

/** A booking is made or changed whether or not somebody counts it: no failure gets out of here. */
export const track = async <Kind extends Booking>(
  callback: TrackingCallback<Kind> | undefined,
  booking: Received<Kind>,
) => {
  try {
    await callback?.(booking);
  } catch (error) {
    errorNotifier.notify(toError(error));
  }
};
