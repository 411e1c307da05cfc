import type { AppointmentSelection } from '../bookings/types';
import { getDayNumber } from '../dates/clockMinutes';
import { type DateTime, localDateTime } from '../dates/localDateTime';
import { translate } from '../texts/translate';
import { isDateOneWeekAfter } from './bookableDates';
import { getDateLabel } from './dayLabels';

const t = translate('appointment');

const DAYS_OF_LIST = [0, 1, 2, 3, 4, 5, 6, 7];

/** A week, and the day whose card stands for every later one. */
export const getDaysOfWeek = (start = localDateTime()) => DAYS_OF_LIST.map((days) => start.add(days, 'day'));

/** A title and a subtitle. The card of the later days shows the day chosen among them. */
export const getDayTitle = (day: DateTime, primary: DateTime | null | undefined, reference: DateTime) => {
  if (!isDateOneWeekAfter(day, reference)) return getDateLabel(day);
  if (primary && isDateOneWeekAfter(primary, reference)) return getDateLabel(primary);
  return [t('.another_date'), t('.see_calendar')] as const;
};

/** How many of the chosen appointments a card stands for. */
export const getAppointmentsCount = (
  day: DateTime,
  { primary, secondary }: AppointmentSelection,
  reference: DateTime,
) => {
  const isOnCard = isDateOneWeekAfter(day, reference)
    ? (appointment: DateTime) => isDateOneWeekAfter(appointment, reference)
    : (appointment: DateTime) => getDayNumber(appointment) === getDayNumber(day);
  return [...(primary ? [primary] : []), ...secondary].filter(isOnCard).length;
};
