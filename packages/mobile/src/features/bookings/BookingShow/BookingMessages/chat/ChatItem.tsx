import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bubble } from './Bubble';
import type { ChatMessage, ChatUser } from './chatMessages';
import { Day } from './Day';
import { SystemMessage } from './SystemMessage';

const AVATAR_SIZE = 30;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, maxWidth: '85%', marginTop: 4 },
  own: { alignSelf: 'flex-end' },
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
};

export const ChatItem = ({ message, older, newer, user, avatar }: ChatItemProps) => {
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
          style={[styles.row, isOwn && styles.own, !areInSameGroup(message, older) && styles.firstOfGroup]}
        >
          {isOwn ? null : <View style={styles.avatar}>{areInSameGroup(message, newer) ? null : avatar}</View>}
          <Bubble message={message} isOwn={isOwn} />
        </View>
      )}
    </View>
  );
};
