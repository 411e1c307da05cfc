import type { Booking } from '@tolvik/common/bookings/types';
import type { CleaningPrestation, Universe } from '@tolvik/common/catalogue/types';
import {
  getRecurrentFrequencyText,
  getSpotFrequencyText,
} from '@/features/basket/shared/cleaning/getFrequencyText';

/** Also shown for a single session of a regular cleaning. */
export const getBookedFrequencyText = (
  { weekly_recurrence }: Pick<Booking, 'weekly_recurrence'>,
  { is_recurrent }: Pick<CleaningPrestation, 'is_recurrent'>,
  { weekly_recurrences }: Pick<Universe, 'weekly_recurrences'>,
) => {
  if (typeof weekly_recurrence !== 'number') return undefined;
  return is_recurrent
    ? getRecurrentFrequencyText(weekly_recurrence, weekly_recurrences)
    : getSpotFrequencyText();
};
