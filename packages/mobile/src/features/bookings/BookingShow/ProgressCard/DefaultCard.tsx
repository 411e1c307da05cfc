import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import { translate } from '@tolvik/common/texts/translate';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { getSearchText } from './getSearchText';
import { InformationCard } from './InformationCard';
import type { ProgressCardProps } from './progressCardProps';
import { useOpenStatusDetails } from './useOpenStatusDetails';

const t = translate('screens.booking_infos.progress_card');

/** A request that waits for a pro. */
export const DefaultCard = ({ booking, user }: Omit<ProgressCardProps, 'openGiveTipModal'>) => {
  const openStatusDetails = useOpenStatusDetails(booking);
  const showDetails = () => {
    trackBookingInfosEvent({ eventType: 'MoreDetailsInformationCardClick', booking, user });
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
