import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/ui/html/HtmlText';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Bubble } from './Bubble';
import type { ChatMessage, ChatUser } from './chatMessages';

const t = translate('appointment');

const AVATAR_SIZE = 30;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, maxWidth: '85%', marginTop: 4 },
  own: { alignSelf: 'flex-end' },
  firstOfGroup: { marginTop: 12 },
  avatar: { width: AVATAR_SIZE },
  unsent: { opacity: 0.5 },
  day: { marginVertical: 15 },
  systemMessage: {
    alignSelf: 'center',
    maxWidth: '85%',
    marginVertical: 5,
    padding: 15,
    gap: 5,
    borderRadius: 12,
    backgroundColor: colors.ink10,
  },
});

const systemMessageTextStyle = { div: { textAlign: 'center' as const } };

/** A message from Tolvik to both the customer and the pro. */
const SystemMessage = ({ message }: { message: ChatMessage }) => (
  <View style={styles.systemMessage}>
    {message.title ? <Text.MDBold centered>{message.title}</Text.MDBold> : null}
    <HtmlText html={`<div>${message.text}</div>`} tagStyles={systemMessageTextStyle} />
  </View>
);

const getDayName = (date: DateTime) => {
  const now = localDateTime();
  if (date.isSame(now, 'day')) return t('.today');
  const { WEEKDAY_DAY_MONTH, DAY_MONTH_YEAR_SHORT } = FORMATS.DATE;
  return capitalize(formatDate(date, date.isSame(now, 'year') ? WEEKDAY_DAY_MONTH : DAY_MONTH_YEAR_SHORT));
};

/** Heading above the first message of a day. */
const Day = ({ date }: { date: DateTime }) => (
  <Text.SMBold centered color={colors.ink50} style={styles.day}>
    {getDayName(date)}
  </Text.SMBold>
);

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
    </View>
  );
};
