import type { BookingMessage } from '@tolvik/common/bookings/messages';
import type { OrderRecord } from '@tolvik/common/bookings/types';
import {
  EXCLUSIVE_PRO_NO_RESPONSE,
  type InAppNotification,
  ORDER_TIP,
} from '@tolvik/common/inAppNotification';
import { createBookingQueryKey, toBookingParams } from '@/data/queries/bookingKeys';
import { isUnread } from '@/data/queries/messages';
import { useUpdateNotification } from '@/data/queries/notifications';
import { queryClient } from '@/data/queries/queryClient';
import { openWebPage } from '@/integrations/browser/openAddress';
import { useMainStackNavigation } from '@/navigation/hooks';
import type { BookingShowParams } from '@/navigation/params';

export type OrderMessage = BookingMessage & { order: OrderRecord };

/** Leaves out messages without an order: they have no pro to name, and no booking to open. */
export const getUnreadOrderMessages = (messages: (BookingMessage & { order?: OrderRecord })[] = []) =>
  messages.filter((message): message is OrderMessage => Boolean(message.order) && isUnread(message));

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
    navigation.navigate('BookingShow', params);
  };

  return {
    openMessage: ({ order }: OrderMessage) =>
      openBooking({ screen: 'BookingMessages', bookingId: order.public_id, bookingType: 'order' }),
    openNotification: (notification: InAppNotification) => {
      updateNotification({ id: notification.id, status: { read: true } });
      const target = getTarget(notification);
      if (target) openBooking({ screen: 'BookingInfos', ...toBookingParams(notification.object), ...target });
      else openWebPage(notification.url);
    },
  };
};
