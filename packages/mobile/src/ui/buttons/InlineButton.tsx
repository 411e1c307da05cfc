import { Text } from '@/ui/typography/Text';
import { linkKeys } from './linkKeys';
import { useOnClickThrottled } from './useOnClickThrottled';

type InlineButtonProps = { children: string; size?: 'md' | 'sm'; onPress: () => void };

/** "En savoir plus" stays on one line. Longer texts need two where there is no room. */
const MAX_LENGTH_ON_ONE_LINE = 16;

const keepShortTextInLine = (text: string) =>
  text.length > MAX_LENGTH_ON_ONE_LINE ? text : text.replaceAll(' ', '\u00a0');

/**
 * A text button within a sentence. As a part of the text it keeps to its line, which a button would leave, and the
 * full stop after it keeps to its last word.
 */
export function InlineButton({ children, size = 'md', onPress }: InlineButtonProps) {
  const throttledPress = useOnClickThrottled(onPress);
  const Label = size === 'sm' ? Text.SMMedium : Text.MDMedium;
  return (
    <Label role="link" underlined onPress={throttledPress} {...linkKeys}>
      {keepShortTextInLine(children)}
    </Label>
  );
}
