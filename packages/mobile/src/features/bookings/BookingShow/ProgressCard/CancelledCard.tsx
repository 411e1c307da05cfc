import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';
import { getBankImprintText } from './getBankImprintText';
import { InformationCard } from './InformationCard';

const t = translate('screens.booking_infos.progress_card');

/** The total price of a cancelled order is its cancellation fee. */
const getFeeText = (booking: Booking) =>
  isOrder(booking) && booking.cancellation_fees
    ? t('.content.cancelled.cancel_with_fee', { fee: formatPrice(booking.total_price) })
    : t('.content.cancelled.cancel_without_fee');

export const CancelledCard = ({ booking }: { booking: Booking }) => {
  // The cancel button is at the bottom of the screen, the card at the top.
  useScrollToTopWhen(true);
  return (
    <InformationCard
      title={t('.title.cancel')}
      text={[getFeeText(booking), getBankImprintText(booking.appointment)]}
    />
  );
};
