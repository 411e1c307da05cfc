import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { useScrollToTopWhen } from '@/ui/layout/useScrollToTopWhen';
import { getBankImprintText } from './getBankImprintText';
import { InformationCard } from './InformationCard';

const t = translate('screens.booking_infos.progress_card');

/** The fee is all that is left of the price of a cancelled order. */
const getFeeText = (booking: Booking) =>
  isOrder(booking) && booking.cancellation_fees
    ? t('.content.cancelled.cancel_with_fee', { fee: formatPrice(booking.total_price) })
    : t('.content.cancelled.cancel_without_fee');

export const CancelledCard = ({ booking }: { booking: Booking }) => {
  // The customer has scrolled down to the cancel button.
  useScrollToTopWhen(true);
  return (
    <InformationCard
      title={t('.title.cancel')}
      text={[getFeeText(booking), getBankImprintText(booking.appointment)]}
    />
  );
};
