import { BOOKING_PUSHES } from './bookingPushes';
import { type Destination, SPONSORSHIP } from './destinations';
import { isBookingId } from './isBookingId';
import type { StaleData } from './refetchAfterPush';

/** The data of a push notification. It comes from outside, so the types of its values are unknown. */
type PushPayload = { type?: unknown; event?: unknown; id?: unknown };

type ParsedPush = { staleData: StaleData[]; destination?: Destination };

/** The cached responses that are stale after a push, and the screen that a tap on the push opens. */
export const readPush = ({ type, event, id }: PushPayload): ParsedPush => {
  if (type === 'user' && event === 'remind_unused_sponsor_promotion')
    return { staleData: [], destination: SPONSORSHIP };

  const push = BOOKING_PUSHES.find(([pushType, pushEvent]) => pushType === type && pushEvent === event);
  if (!push) return { staleData: [] };
  const [bookingType, , staleData, opens] = push;
  if (!isBookingId(id)) return { staleData };
  return { staleData, destination: opens?.({ bookingId: id, bookingType }) };
};
