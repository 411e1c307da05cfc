/*
 * Shows a cancellation without a fee. The note about the bank imprint may be undefined, in which
 * case `InformationCard` leaves it out.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { getBankImprintText } from './getBankImprintText';
import { InformationCard } from './InformationCard';

const t = translate('screens.booking_infos.progress_card');

export const ProCancellationCard = ({ booking }: { booking: Booking }) => (
  <InformationCard
    title={t('.title.cancel')}
    text={[t('.content.cancelled.cancel_without_fee'), getBankImprintText(booking.appointment)]}
  />
);
