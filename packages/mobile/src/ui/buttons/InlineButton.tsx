import { Text } from '@/ui/typography/Text';
import { linkKeys } from './linkKeys';
import { useOnClickThrottled } from './useOnClickThrottled';

type InlineButtonProps = { children: string; size?: 'md' | 'sm'; onPress: () => void };

/**
 * A text button within a sentence. As a part of the text it keeps to its line, which a button would leave, and the
 * full stop after it keeps to its last word.
 */
export function InlineButton({ children, size = 'md', onPress }: InlineButtonProps) {
  const throttledPress = useOnClickThrottled(onPress);
  const Label = size === 'sm' ? Text.SMMedium : Text.MDMedium;
  return (
    <Label role="link" underlined onPress={throttledPress} {...linkKeys}>
      {children}
    </Label>
  );
}
