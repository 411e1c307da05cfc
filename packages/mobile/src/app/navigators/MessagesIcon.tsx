import { translate } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isUnread, useGetMessages } from '@/data/queries/messages';
import { useAppSelector } from '@/data/store/store';
import { setAppIconBadge } from '@/integrations/appIcon/appIconBadge';
import { Badge } from '@/ui/cards/Badge';
import { TabBarIcon } from './TabBarIcon';

const t = translate('screens.messages');

const styles = StyleSheet.create({ badge: { position: 'absolute', top: -8, left: 10 } });

/** The badge shows the number of conversations whose last message is an unread one from the pro. */
export const MessagesIcon = ({ focused = false }: { focused?: boolean }) => {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const { data: messages } = useGetMessages({ enabled: isSignedIn });
  const unreadCount = messages?.filter(isUnread).length ?? 0;
  useEffect(() => setAppIconBadge(unreadCount), [unreadCount]);

  return (
    <View
      // The tab bar renders the focused and the unfocused icon on top of each other. Screen readers should read only
      // one.
      aria-hidden={focused}
      testID={!isSignedIn || messages ? 'messages-icon-data-loaded' : undefined}
    >
      <TabBarIcon name="messages-filled" focused={focused} />
      <Badge count={unreadCount} label={t('.unread_count', { count: unreadCount })} style={styles.badge} />
    </View>
  );
};
