import type { AppointmentSelection } from '../bookings/types';
import { getDayNumber } from '../dates/clockMinutes';
import { type DateTime, localDateTime } from '../dates/localDateTime';
import { translate } from '../texts/translate';
import { isDateOneWeekAfter } from './bookableDates';
import { getDateLabel } from './dayLabels';

const t = translate('appointment');

const CARD_OFFSETS = [0, 1, 2, 3, 4, 5, 6, 7];

/** Seven days, and an eighth whose card stands for all later dates. */
export const getDaysOfWeek = (start = localDateTime()) => CARD_OFFSETS.map((days) => start.add(days, 'day'));

/** A title and a subtitle. The card for later dates shows the chosen day if that day has no card of its own. */
export const getDayTitle = (day: DateTime, primary: DateTime | null | undefined, reference: DateTime) => {
  if (!isDateOneWeekAfter(day, reference)) return getDateLabel(day);
  if (primary && isDateOneWeekAfter(primary, reference)) return getDateLabel(primary);
  return [t('.another_date'), t('.see_calendar')] as const;
};

/** How many of the chosen appointments belong to the card of a day. */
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
