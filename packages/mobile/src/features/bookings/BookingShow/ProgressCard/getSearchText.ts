/*
 * Describes the search for a pro. Recurring childcare returns early with a text that takes no
 * values. For other bookings the recurrence picks the group of texts, and the number of wanted
 * pros is passed as `count` to choose the sentence within it.
 */
import { formatProSearchEnd } from '@tolvik/common/bookings/proSearchEnd';
import { isRecurring, isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isWanted, transformBackChoices } from '@tolvik/common/pros/choices';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { formatProNames } from '@tolvik/common/pros/proNames';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.booking_infos.progress_card.content.potential');

/** Says which pros are asked, and until when the customer will get an answer. */
export const getSearchText = (booking: Booking) => {
  if (isRecurringChildcare(booking)) return t('.recurring_childcare');
  // Unwanted choices must go before the count: with Anna as `only` and Zoe as `except`, the count
  // is 1 and only Anna is named.
  const wanted = transformBackChoices(booking.pro_choices).filter(isWanted);
  return t(isRecurring(booking) ? '.multiple_recurrence' : '.no_recurrence', {
    count: wanted.length,
    proNames: formatProNames(wanted.map(({ pro }) => pro)),
    proJob: getFormattedProJobDescription({ universe: booking.universe, proGender: booking.pro_gender }),
    date: formatProSearchEnd(booking),
  });
};
