import { useIsFocused } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { FlatList, StyleSheet, View } from 'react-native';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { type LatestOrderMessage, useGetMessages } from '@/data/queries/messages';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Failure } from '../Failure';
import { NotConnected } from '../NotConnected';
import { Message } from './Message';

const t = translate('screens.messages');

const TEST_ID = 'messages-loaded';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  empty: { justifyContent: 'center' },
  list: { marginHorizontal: 20 },
});

/** One row for each conversation, with its latest message. */
export function Messages() {
  const navigation = useMainStackNavigation();
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const isFocused = useIsFocused();
  const { data: messages, error, refetch } = useGetMessages({ enabled: isSignedIn && isFocused });

  const open = ({ order }: LatestOrderMessage) => {
    if (order) navigation.navigate('BookingShow', { screen: 'BookingMessages', ...toBookingParams(order) });
  };

  if (!isSignedIn)
    return (
      <NotConnected emoji="✉️" scope="screens.messages.not_connected" nextScreen="Messages" testID={TEST_ID} />
    );
  if (error) return <Failure error={error} testID={TEST_ID} />;
  if (!messages) return <ScreenLoader />;
  if (messages.length === 0)
    return (
      <View style={[styles.screen, styles.empty]} testID={TEST_ID}>
        <Text centered>{t('.no_messages')}</Text>
      </View>
    );
  return (
    <FlatList
      data={messages}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => <Message message={item} isFirst={index === 0} onPress={open} />}
      refreshing={false}
      onRefresh={refetch}
      style={styles.screen}
      contentContainerStyle={styles.list}
      testID={TEST_ID}
    />
  );
}
