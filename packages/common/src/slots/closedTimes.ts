import type { AppointmentSelection } from '../bookings/types';
import { formatStandardTime } from '../dates/formatTime';
import type { DateTime } from '../dates/localDateTime';
import { getOpenSlots, type OpeningTimes } from './openSlots';

const isOpen = (time: DateTime, opening: OpeningTimes) =>
  getOpenSlots({ ...opening, selectedDate: time }).includes(formatStandardTime(time));

/**
 * The selected times that can no longer be booked, to be deselected one by one.
 * Deselecting the primary time also clears the others, so it is returned alone.
 */
export const getClosedTimes = ({ primary, secondary }: AppointmentSelection, opening: OpeningTimes) => {
  if (primary && !isOpen(primary, opening)) return [primary];
  return secondary.filter((time) => !isOpen(time, opening));
};
