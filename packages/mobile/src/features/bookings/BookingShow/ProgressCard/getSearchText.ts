import { formatMoment } from '@tolvik/common/bookings/appointmentTexts';
import { isPotential } from '@tolvik/common/bookings/bookingType';
import { isRecurring, isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { formatStringListWithSeparator } from '@tolvik/common/format/words';
import { isWanted, transformBackChoices } from '@tolvik/common/pros/choices';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.booking_infos.progress_card.content.potential');

/** Whom we ask for the booking, and by when the customer knows. */
export const getSearchText = (booking: Booking) => {
  if (isRecurringChildcare(booking)) return t('.recurring_childcare');
  const wanted = transformBackChoices(booking.pro_choices).filter(isWanted);
  return t(isRecurring(booking) ? '.multiple_recurrence' : '.no_recurrence', {
    count: wanted.length,
    proNames: formatStringListWithSeparator(wanted.map(({ pro }) => pro.first_name)),
    proJob: getFormattedProJobDescription({ universe: booking.universe, proGender: booking.pro_gender }),
    date: isPotential(booking) ? formatMoment(booking.no_pro_time) : '',
  });
};
