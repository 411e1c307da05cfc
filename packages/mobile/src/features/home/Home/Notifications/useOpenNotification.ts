import {
  EXCLUSIVE_PRO_NO_RESPONSE,
  type InAppNotification,
  ORDER_TIP,
} from '@tolvik/common/inAppNotification';
import { createBookingQueryKey, toBookingParams } from '@/data/queries/bookingKeys';
import { useUpdateNotification } from '@/data/queries/notifications';
import { queryClient } from '@/data/queries/queryClient';
import { openWebPage } from '@/integrations/browser/openAddress';
import { useMainStackNavigation } from '@/navigation/hooks';
import type { BookingShowParams } from '@/navigation/params';
import { SCREENS } from '@/navigation/screens';
import type { OrderMessage } from './orderMessages';

/** Extra parameters for the booking's screen. Undefined for the categories that open the website instead. */
const getTarget = ({ category }: InAppNotification): Pick<BookingShowParams, 'notification'> | undefined => {
  switch (category) {
    case 'counter_proposal':
    case 'counter_proposals':
    case 'counter_proposal_pro_cancellation_not_renew':
      return {};
    case EXCLUSIVE_PRO_NO_RESPONSE:
    case ORDER_TIP:
      return { notification: category };
    default:
      return undefined;
  }
};

export const useOpenNotification = () => {
  const navigation = useMainStackNavigation();
  const { updateNotification } = useUpdateNotification();

  const openBooking = (params: BookingShowParams) => {
    // The cached booking may be older than the notification.
    queryClient.resetQueries({ queryKey: createBookingQueryKey(params.bookingId, params.bookingType) });
    navigation.navigate(SCREENS.BOOKING_SHOW, params);
  };

  return {
    openMessage: ({ order }: OrderMessage) =>
      openBooking({ screen: SCREENS.BOOKING_MESSAGES, bookingId: order.public_id, bookingType: 'order' }),
    openNotification: (notification: InAppNotification) => {
      updateNotification({ id: notification.id, status: { read: true } });
      const target = getTarget(notification);
      if (target)
        openBooking({ screen: SCREENS.BOOKING_INFOS, ...toBookingParams(notification.object), ...target });
      else openWebPage(notification.url);
    },
  };
};
