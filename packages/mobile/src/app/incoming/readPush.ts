import type { BookingParams } from '@/data/queries/bookingKeys';
import type { AnswerGroup } from '@/data/queries/refreshAnswers';
import { BOOKING_PUSHES } from './bookingPushes';
import { type Destination, SPONSORSHIP } from './destinations';
import { isBookingId } from './isBookingId';

/** What we send along with a push, as far as it can be trusted. */
type PushPayload = { type?: unknown; event?: unknown; id?: unknown };

type PushMeaning = { refreshes: AnswerGroup[]; booking?: BookingParams; destination?: Destination };

/** What a push puts out of date, and where a tap on it leads. */
export const readPush = ({ type, event, id }: PushPayload): PushMeaning => {
  if (type === 'user' && event === 'remind_unused_sponsor_promotion')
    return { refreshes: [], destination: SPONSORSHIP };

  const push = BOOKING_PUSHES.find((known) => known[0] === type && known[1] === event);
  if (!push) return { refreshes: [] };
  const [bookingType, , refreshes, opens] = push;
  if (!isBookingId(id)) return { refreshes };
  const booking = { bookingId: id, bookingType };
  return { refreshes, booking, destination: opens?.(booking) };
};
