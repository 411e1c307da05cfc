import { Text } from '@/ui/typography/Text';
import { useOnClickThrottled } from './useOnClickThrottled';

export type InlineButtonProps = { children: string; size?: 'md' | 'sm'; onPress: () => void };

/** A text button within a sentence. As a part of the text it keeps to its line, which a button would leave. */
export function InlineButton({ children, size = 'md', onPress }: InlineButtonProps) {
  const throttledPress = useOnClickThrottled(onPress);
  const Label = size === 'sm' ? Text.SMMedium : Text.MDMedium;
  return (
    <Label role="link" underlined onPress={throttledPress}>
      {children}
    </Label>
  );
}
