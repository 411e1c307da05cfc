/*
 * Handles a customer who would feel more comfortable with a woman. The text depends on the rating
 * of the booked pro, and three ways out follow: keep the booking, look for a woman, or cancel.
 */
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { formatRating } from '@tolvik/common/format/quantities';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { CancelButton } from './CancelButton';
import { CancelLink } from './CancelLink';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

/**
 * The limit is included: 4 selects the text for a good rating, 3.9 the other one.
 */
const GOOD_RATING = 4;
/**
 * The scale passed to formatRating, next to the rating itself.
 */
const BEST_RATING = 5;

/** Recommends the male pro, and offers to look for a woman instead. */
export const SecondaryProGender = ({ booking, actions }: Pick<PanelProps, 'booking' | 'actions'>) => {
  const proName = getProName(booking);
  // A request, an order without a pro and a pro without a rating all end up as 0. They therefore
  // get the 'bad_rating' text, with 0 passed as the average.
  const rating = (isOrder(booking) && booking.pro?.average_rating) || 0;
  const praise = rating >= GOOD_RATING ? 'good_rating' : 'bad_rating';
  return (
    <>
      <Text>
        {t(`.cancel_reasons.wants_other_pro.texts.more_confortable_with_female_and_pro_${praise}`, {
          proName,
          averageRating: formatRating(rating, BEST_RATING),
        })}
      </Text>
      <CancelButton actions={actions} onPress={actions.keepBooking}>
        {t('.keep_booking_pro_button', { proName })}
      </CancelButton>
      <CancelButton
        actions={actions}
        variant="secondary"
        isLoading={actions.isUpdatingPotentialProGender}
        onPress={actions.submitUpdatePotentialProGender}
        textBelowButton={t('.find_better_profile_text')}
      >
        {t('.keep_booking_female_button')}
      </CancelButton>
      <CancelLink actions={actions} />
    </>
  );
};
