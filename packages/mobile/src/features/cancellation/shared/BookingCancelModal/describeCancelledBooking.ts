import type { Booking } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('universes');

/** Such as "Cleaning, Mon 15 Mar at 09:00". Without an appointment, the whole booking is meant. */
export const describeCancelledBooking = ({ universe }: Pick<Booking, 'universe'>, appointment?: string) => {
  const date = appointment && formatDate(appointment, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_AT_TIME_SHORT);
  return capitalize([t(`.${universe}.title`), date].filter(Boolean).join(', '));
};
