import { isRecurring } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isCareReference, isSportsCoachingReference } from '@tolvik/common/catalogue/universes';
import { attribution } from '@/integrations/attribution/attribution';
import { tryOrReport } from '@/integrations/tryOrReport';

/** The category of a booking in the attribution service. */
export const getContentType = (booking: Booking) => {
  if (!isCareReference(booking.universe)) return booking.universe;
  return `${booking.universe}_${isRecurring(booking) ? 'recurrent' : 'spot'}`;
};

/** The universe as part of event names. Event properties use its reference instead. */
export const getUniverseTrackingName = (universe: string) =>
  isSportsCoachingReference(universe) ? 'sportscoach' : universe;

export const AF_FIRST_OPEN = 'af_first_open';
export const AF_SCREEN = 'af_screen_';
export const AF_NEW_USER = 'af_new_user_created';
export const AF_PURCHASE = 'af_purchase';

export const logAppsflyerEvent = (name: string, values: object = {}) =>
  tryOrReport(() => attribution.logEvent(name, values));
