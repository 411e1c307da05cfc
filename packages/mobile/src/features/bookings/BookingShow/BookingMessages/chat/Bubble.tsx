import { formatTime } from '@tolvik/common/dates/formatTime';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/config/device';
import { HtmlText } from '@/ui/html/HtmlText';
import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';
import { Text } from '@/ui/typography/Text';
import type { ChatMessage } from './chatMessages';
import { MessagePicture } from './MessagePicture';

const bubbleWrapperStyle = StyleSheet.create({
  left: { backgroundColor: colors.white100, borderWidth: 1, borderColor: colors.border },
  right: { backgroundColor: colors.primary100 },
});
const styles = StyleSheet.create({
  bubble: { flexShrink: 1, gap: 5, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 15 },
  time: { alignSelf: 'flex-end' },
});

const link = fontMaker({ family: 'WorkSans', weight: 'medium' });
const white = { color: colors.white100 };

const messageTextStyle = {
  h4: { ...fontMaker({ family: 'Mikela', weight: 'bold' }), color: colors.primary100 },
  a: { ...link, color: colors.primary100 },
};
const messageTextStyleRight = {
  div: white,
  h4: { ...messageTextStyle.h4, ...white },
  a: { ...link, ...white, textDecorationColor: colors.white100 },
};

/** The server sends this text for a photo without a message. */
const NO_TEXT = '<p></p>';

type MessageTextProps = { text: string; isOwn: boolean };

const MessageText = ({ text, isOwn }: MessageTextProps) =>
  text === NO_TEXT ? null : (
    <HtmlText html={`<div>${text}</div>`} tagStyles={isOwn ? messageTextStyleRight : messageTextStyle} />
  );

type BubbleProps = { message: ChatMessage; isOwn: boolean };

export const Bubble = ({ message, isOwn }: BubbleProps) => (
  <View
    role="group"
    aria-label={message.user.name}
    style={[styles.bubble, isOwn ? bubbleWrapperStyle.right : bubbleWrapperStyle.left]}
  >
    {/* VoiceOver ignores the label of a group. This invisible view says it before the message. */}
    {isIOS() ? <View accessible aria-label={message.user.name} style={StyleSheet.absoluteFill} /> : null}
    {message.image ? <MessagePicture url={message.image} /> : null}
    <MessageText text={message.text} isOwn={isOwn} />
    <Text.XS color={isOwn ? colors.white100 : colors.ink50} style={styles.time}>
      {formatTime(message.createdAt)}
    </Text.XS>
  </View>
);
