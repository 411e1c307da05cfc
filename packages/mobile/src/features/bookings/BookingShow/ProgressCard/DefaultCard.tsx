/*
 * Shows the search for a pro with the text of `getSearchText`, and a link that tracks the click
 * and opens the status details. Recurring childcare gets no link. `ProgressCard` also falls back
 * to this card for a stage that has no entry in its table.
 */
import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { getSearchText } from './getSearchText';
import { InformationCard } from './InformationCard';
import { useOpenStatusDetails } from './useOpenStatusDetails';

const t = translate('screens.booking_infos.progress_card');

/** A request that waits for a pro. */
export const DefaultCard = ({ booking }: { booking: Booking }) => {
  const openStatusDetails = useOpenStatusDetails(booking);
  const track = useTrackBooking(booking);
  const showDetails = () => {
    track('MoreDetailsInformationCardClick');
    openStatusDetails();
  };
  return (
    <InformationCard
      title={t('.title.potential')}
      text={getSearchText(booking)}
      link={
        isRecurringChildcare(booking)
          ? undefined
          : { children: t('.link.show_details'), onPress: showDetails }
      }
    />
  );
};
