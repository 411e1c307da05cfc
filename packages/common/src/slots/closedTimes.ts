import type { AppointmentSelection } from '../bookings/types';
import { formatStandardTime } from '../dates/formatTime';
import type { DateTime } from '../dates/localDateTime';
import { getOpenSlots, type OpeningTimes } from './openSlots';

const isOpen = (time: DateTime, opening: OpeningTimes) => {
  const { minimumAppointment } = opening;
  if (minimumAppointment && time.isBefore(minimumAppointment)) return false;
  return getOpenSlots({ ...opening, selectedDate: time }).includes(formatStandardTime(time));
};

/**
 * Of the chosen times, those at which nobody can come any more, to be given up one by one.
 * The first choice takes the others with it: it stands alone.
 */
export const getClosedTimes = ({ primary, secondary }: AppointmentSelection, opening: OpeningTimes) => {
  if (primary && !isOpen(primary, opening)) return [primary];
  return secondary.filter((time) => !isOpen(time, opening));
};
