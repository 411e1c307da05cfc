import { Text } from '@/ui/typography/Text';
import { linkKeyboardProps } from './keyboard';
import { useOnClickThrottled } from './useOnClickThrottled';

type InlineButtonProps = { children: string; size?: 'md' | 'sm'; onPress: () => void };

/** Texts up to this length, such as "En savoir plus", never wrap. */
const MAX_LENGTH_ON_ONE_LINE = 16;

const keepShortTextOnOneLine = (text: string) =>
  text.length > MAX_LENGTH_ON_ONE_LINE ? text : text.replaceAll(' ', '\u00a0');

/**
 * A link inside a sentence. It is a nested text, not a button: a button would not align with the text around it, and
 * the full stop after it could wrap to the next line.
 */
export function InlineButton({ children, size = 'md', onPress }: InlineButtonProps) {
  const throttledPress = useOnClickThrottled(onPress);
  const Label = size === 'sm' ? Text.SMMedium : Text.MDMedium;
  return (
    <Label role="link" underlined onPress={throttledPress} {...linkKeyboardProps}>
      {keepShortTextOnOneLine(children)}
    </Label>
  );
}
