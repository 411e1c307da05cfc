/*
 * Shows four ways in which a booking can end without a session, all under the same cancelled
 * title. The cards differ in their first text, and each adds a note about the bank imprint while
 * the appointment is recent enough. Three of them pass the note on even if it is undefined,
 * because `InformationCard` skips such texts.
 */
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { InformationCard } from './InformationCard';

const t = translate('screens.booking_infos.progress_card');

/** How long after the appointment a bank statement may still show the card imprint. */
const IMPRINT_DAYS = 5;

const getBankImprintText = ({ appointment }: Booking) => {
  // Without an appointment this is falsy and there is no note. For an appointment on a Monday at
  // 9:00, the note shows until just before 9:00 on Saturday, and also before the appointment
  // itself.
  const isStillVisible =
    appointment && localDateTime().isBefore(localDateTime(appointment).add(IMPRINT_DAYS, 'day'));
  return isStillVisible ? t('.content.cancelled.bank_imprint') : undefined;
};

/** The total price of a cancelled order is its cancellation fee. */
const getFeeText = (booking: Booking) =>
  isOrder(booking) && booking.cancellation_fees
    ? t('.content.cancelled.cancel_with_fee', { fee: formatPrice(booking.total_price) })
    : t('.content.cancelled.cancel_without_fee');

type CardProps = { booking: Booking };

export const CancelledCard = ({ booking }: CardProps) => (
  <InformationCard title={t('.title.cancel')} text={[getFeeText(booking), getBankImprintText(booking)]} />
);

export const ProCancellationCard = ({ booking }: CardProps) => (
  <InformationCard
    title={t('.title.cancel')}
    text={[t('.content.cancelled.cancel_without_fee'), getBankImprintText(booking)]}
  />
);

export const NoProsCard = ({ booking }: CardProps) => (
  <InformationCard
    title={t('.title.cancel')}
    text={[t('.content.cancelled.no_pros'), getBankImprintText(booking)]}
  />
);

export const NotHonoredCard = ({ booking }: CardProps) => {
  const notCharged = t('.content.cancelled.not_honored_2');
  // The note shares a paragraph with the sentence before it. It has to be tested before the two
  // are joined, or the word "undefined" would appear in the text once the note has expired.
  const imprint = getBankImprintText(booking);
  return (
    <InformationCard
      title={t('.title.cancel')}
      text={[
        t('.content.cancelled.not_honored_1', { proName: getProName(booking) }),
        imprint ? `${notCharged} ${imprint}` : notCharged,
      ]}
    />
  );
};
