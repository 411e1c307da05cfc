import { useIsFocused } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useGetMessages } from '@/data/queries/messages';
import { useGetUnreadNotifications } from '@/data/queries/notifications';
import { Alert } from '@/ui/alerts/Alert';
import { Title } from '@/ui/typography/Title';
import { MessageRow } from './MessageRow';
import { NotificationListItem } from './NotificationListItem';
import { NOTIFICATIONS } from './notificationBadges';
import { getUnreadOrderMessages } from './orderMessages';
import { useOpenNotification } from './useOpenNotification';

const t = translate('screens.home.notifications');

export const NOTIFICATIONS_ZONE_LOADED_TEST_ID = 'notifications-zone-messages-loaded';

const styles = StyleSheet.create({ zone: { marginBottom: 20 }, spaced: { marginBottom: 20 } });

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
          <MessageRow key={`message ${message.id}`} message={message} onPress={openMessage} />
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
