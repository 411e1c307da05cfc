import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnsentMessage } from '@/data/queries/sendMessage';
import { TextButton } from '@/ui/buttons/TextButton';
import { Bubble } from './Bubble';
import type { ChatMessage, ChatUser } from './chatMessages';
import { Day } from './Day';
import { SystemMessage } from './SystemMessage';

const t = translate('alerts.default.buttons');

const AVATAR_SIZE = 30;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, maxWidth: '85%', marginTop: 4 },
  own: { alignSelf: 'flex-end' },
  unsent: { opacity: 0.5 },
  retry: { alignSelf: 'flex-end', marginTop: 5 },
  firstOfGroup: { marginTop: 12 },
  avatar: { width: AVATAR_SIZE },
});

/** Messages of the same person on the same day form a group. */
const areInSameGroup = (one: ChatMessage, other?: ChatMessage) =>
  one.user._id === other?.user._id && one.createdAt.isSame(other.createdAt, 'day');

type ChatItemProps = {
  message: ChatMessage;
  /** The previous and the next message. */
  older?: ChatMessage;
  newer?: ChatMessage;
  /** The customer. */
  user: ChatUser;
  /** Shown beside the last message of a group. */
  avatar: ReactNode;
  sendPictureAgain: (picture: UnsentMessage) => void;
};

export const ChatItem = ({ message, older, newer, user, avatar, sendPictureAgain }: ChatItemProps) => {
  const { unsent } = message;
  const isOwn = message.user._id === user._id;
  const isFirstOfDay = !older || !message.createdAt.isSame(older.createdAt, 'day');
  return (
    // An inverted list reverses the children of a cell: a single View keeps the day above the message.
    <View>
      {isFirstOfDay ? <Day date={message.createdAt} /> : null}
      {message.system ? (
        <SystemMessage message={message} />
      ) : (
        <View
          style={[
            styles.row,
            isOwn && styles.own,
            unsent && styles.unsent,
            !areInSameGroup(message, older) && styles.firstOfGroup,
          ]}
        >
          {isOwn ? null : <View style={styles.avatar}>{areInSameGroup(message, newer) ? null : avatar}</View>}
          <Bubble message={message} isOwn={isOwn} />
        </View>
      )}
      {unsent?.hasFailed ? (
        <View style={styles.retry}>
          <TextButton onPress={() => sendPictureAgain(unsent)}>{t('.retry')}</TextButton>
        </View>
      ) : null}
    </View>
  );
};
