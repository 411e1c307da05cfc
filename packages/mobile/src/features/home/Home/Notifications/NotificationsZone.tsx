import { useIsFocused } from '@react-navigation/native';
import type { NotificationCategory } from '@tolvik/common/inAppNotification';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useGetMessages } from '@/data/queries/messages';
import { useGetUnreadNotifications } from '@/data/queries/notifications';
import { Alert } from '@/ui/alerts/Alert';
import type { IconName } from '@/ui/icons/Icon';
import type { ColorName } from '@/ui/tokens/colors';
import { Title } from '@/ui/typography/Title';
import { NotificationListItem } from './NotificationListItem';
import { getUnreadOrderMessages, type OrderMessage, useOpenNotification } from './useOpenNotification';

const t = translate('screens.home.notifications');

export const NOTIFICATIONS_ZONE_LOADED_TEST_ID = 'notifications-zone-messages-loaded';

/** Icon and colour of each category. */
const NOTIFICATIONS: Record<NotificationCategory, { icon: IconName; color: ColorName }> = {
  counter_proposal: { icon: 'clock', color: 'primary100' },
  counter_proposals: { icon: 'clock', color: 'primary100' },
  counter_proposal_pro_cancellation_not_renew: { icon: 'pro-suit', color: 'error100' },
  proposal_exclusive_pro_no_response: { icon: 'no-pro', color: 'error100' },
  order_debit_failed: { icon: 'payment-safe', color: 'error100' },
  order_debit_preauthorization_failed: { icon: 'card-secure', color: 'error100' },
  order_pro_change_applied: { icon: 'edit', color: 'error100' },
  order_exclusive_pro_cancellation: { icon: 'no-pro', color: 'error100' },
  order_tip: { icon: 'sponsorship', color: 'success100' },
};

const styles = StyleSheet.create({ zone: { marginBottom: 20 }, spaced: { marginBottom: 20 } });

const getMessageText = ({ order: { pro, universe }, body }: OrderMessage) => {
  // The pro may have left the order since.
  if (!pro) return body?.text ?? '';
  const title = getFormattedProJobDescription({ universe, proGender: pro.gender || 'woman' });
  return t('.messages.content', { name: pro.first_name, title });
};

/** Unread messages from pros, followed by notifications about bookings. */
export function NotificationsZone() {
  const enabled = useIsFocused();
  const { data: latestMessages, error } = useGetMessages({ enabled });
  const { data: notifications = [] } = useGetUnreadNotifications({ enabled });
  const { openMessage, openNotification } = useOpenNotification();

  const messages = getUnreadOrderMessages(latestMessages);
  if (messages.length + notifications.length === 0)
    return <View testID={NOTIFICATIONS_ZONE_LOADED_TEST_ID} />;

  return (
    <View testID={NOTIFICATIONS_ZONE_LOADED_TEST_ID} style={styles.zone}>
      {error ? <Alert type="error" content={error} style={styles.spaced} /> : null}
      <Title.MD role="heading" style={styles.spaced}>
        {t('.title')}
      </Title.MD>
      <View role="list" aria-label={t('.list')}>
        {messages.map((message) => (
          <NotificationListItem
            key={`message ${message.id}`}
            item={message}
            icon="message-bubble"
            color="primary100"
            title={t('.messages.title')}
            content={getMessageText(message)}
            onPress={openMessage}
          />
        ))}
        {notifications.map((notification) => (
          <NotificationListItem
            key={notification.id}
            item={notification}
            {...NOTIFICATIONS[notification.category]}
            title={t(`.${notification.category}.title`, notification.content_interpolations ?? {})}
            content={t(`.${notification.category}.content`, notification.content_interpolations ?? {})}
            onPress={openNotification}
          />
        ))}
      </View>
    </View>
  );
}
