import { getDayNumber } from '../dates/clockMinutes';
import { formatStandardDate } from '../dates/formatDate';
import type { DateTime } from '../dates/localDateTime';
import { isOrder } from './bookingType';
import { isRecurringCleaning } from './recurrence';
import { getRhythm } from './rhythm';
import type { Booking } from './types';

export type Marker = { isPrimary?: boolean; isSecondary?: boolean };

/** The marked days of a calendar. Keys are "YYYY-MM-DD". */
export type Markers = Record<string, Marker>;

const PRIMARY: Marker = { isPrimary: true };
const SECONDARY: Marker = { isSecondary: true };

const MARKED_NEXT_SESSIONS = [1, 2, 3];

type DayMarkersInput = {
  day?: DateTime | null;
  weeklyRecurrence?: number | null;
  additionalMarkers?: Markers;
  markAllAs?: Marker;
};

/** Marks the chosen day and the next three sessions. */
export const getMarkersForDay = ({
  day,
  weeklyRecurrence,
  additionalMarkers = {},
  markAllAs,
}: DayMarkersInput): Markers => {
  if (!day) return additionalMarkers;
  const weeks = getRhythm(weeklyRecurrence)?.weeksBetweenSessions;
  const nextSessions = weeks ? MARKED_NEXT_SESSIONS.map((rank) => day.add(rank * weeks, 'week')) : [];
  return {
    ...additionalMarkers,
    [formatStandardDate(day)]: markAllAs ?? PRIMARY,
    ...Object.fromEntries(nextSessions.map((date) => [formatStandardDate(date), markAllAs ?? SECONDARY])),
  };
};

const getOwnDay = ({ appointment }: Booking) => (appointment ? formatStandardDate(appointment) : undefined);

const getDaysOfOtherSessions = (booking: Booking) => {
  const sessions = isOrder(booking) ? (booking.recurrence_orders ?? []) : [];
  const ownDay = getOwnDay(booking);
  return sessions.map(({ appointment }) => formatStandardDate(appointment)).filter((day) => day !== ownDay);
};

type BookingMarkersInput = { booking: Booking; newSelectedDate?: DateTime | null; markAllAs?: Marker };

/** Marks all sessions of a recurring order. The modified session is marked on its new day. */
export const getMarkersFromBooking = ({
  booking,
  newSelectedDate,
  markAllAs,
}: BookingMarkersInput): Markers => {
  const movedTo = newSelectedDate ? formatStandardDate(newSelectedDate) : getOwnDay(booking);
  return {
    ...Object.fromEntries(getDaysOfOtherSessions(booking).map((day) => [day, markAllAs ?? SECONDARY])),
    ...(movedTo && { [movedTo]: markAllAs ?? PRIMARY }),
  };
};

/** A session can't move to a day that already has another session. */
export const isDateOfOrderRecurrence = ({
  booking,
  selectedDate,
}: {
  booking: Booking;
  selectedDate: DateTime;
}) =>
  isRecurringCleaning(booking) && getDaysOfOtherSessions(booking).includes(formatStandardDate(selectedDate));

type DateRange = { startDate?: DateTime | null; endDate?: DateTime | null };

export const getMarkersForDateRange = ({ startDate, endDate }: DateRange): Markers => {
  if (!startDate) return {};
  const dayCount = getDayNumber(endDate ?? startDate) - getDayNumber(startDate) + 1;
  const days = Array.from({ length: Math.max(dayCount, 0) }, (_, index) => startDate.add(index, 'day'));
  return Object.fromEntries(days.map((day) => [formatStandardDate(day), PRIMARY]));
};
