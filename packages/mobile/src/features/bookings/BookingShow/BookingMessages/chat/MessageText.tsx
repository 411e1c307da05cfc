import { HtmlText } from '@/ui/html/HtmlText';
import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';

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

export const MessageText = ({ text, isOwn }: MessageTextProps) =>
  text === NO_TEXT ? null : (
    <HtmlText html={`<div>${text}</div>`} tagStyles={isOwn ? messageTextStyleRight : messageTextStyle} />
  );
