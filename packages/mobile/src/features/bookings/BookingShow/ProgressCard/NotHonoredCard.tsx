/*
 * Shows a session that the pro did not honour as cancelled, with the pro's name in the first
 * paragraph.
 */
import { getProName } from '@tolvik/common/bookings/bookedPro';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { getBankImprintText } from './getBankImprintText';
import { InformationCard } from './InformationCard';

const t = translate('screens.booking_infos.progress_card');

export const NotHonoredCard = ({ booking }: { booking: Booking }) => {
  const notCharged = t('.content.cancelled.not_honored_2');
  // Undefined without an appointment or once the note has expired, hence the test before it is
  // joined to the second paragraph.
  const imprint = getBankImprintText(booking.appointment);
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
