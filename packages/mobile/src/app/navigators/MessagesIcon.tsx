import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isUnread, useGetMessages } from '@/data/queries/messages';
import { useAppSelector } from '@/data/store/store';
import { setAppIconBadge } from '@/integrations/appIcon/appIconBadge';
import { Badge } from '@/ui/cards/Badge';
import { TabBarIcon } from './TabBarIcon';

const styles = StyleSheet.create({ badge: { position: 'absolute', top: -8, left: 10 } });

/** Counts the conversations in which the pro wrote last, and the customer has not looked yet. */
export const MessagesIcon = ({ focused = false }: { focused?: boolean }) => {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const { data: messages } = useGetMessages({ enabled: isSignedIn });
  const unreadCount = messages?.filter(isUnread).length ?? 0;
  useEffect(() => setAppIconBadge(unreadCount), [unreadCount]);

  return (
    <View
      // The tab bar lays both looks of an icon over each other: a screen reader needs to hear one number.
      aria-hidden={focused}
      testID={!isSignedIn || messages ? 'messages-icon-data-loaded' : undefined}
    >
      <TabBarIcon name="messages-filled" focused={focused} />
      <Badge count={unreadCount} style={styles.badge} />
    </View>
  );
};
