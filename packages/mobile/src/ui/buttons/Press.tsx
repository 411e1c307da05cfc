import { type ComponentProps, memo } from 'react';
// biome-ignore lint/style/noRestrictedImports: Press wraps Pressable.
import { Pressable, type PressableProps, type ViewStyle } from 'react-native';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';
import { ignoreStrayTaps } from './ignoreStrayTaps';
import { pressOnSpaceKey } from './keyboard';

const PRESSED_STYLES = {
  darkBackground: { backgroundColor: withOpacity(colors.ink100, 0.06) },
  reduceOpacity: { opacity: 0.5 },
  none: { opacity: 1 },
} satisfies Record<string, ViewStyle>;

type FeedbackMode = keyof typeof PRESSED_STYLES;

type PressStyle = { feedbackMode?: FeedbackMode; style?: PressableProps['style'] };

export type PressProps = PressableProps & PressStyle & Pick<ComponentProps<typeof Pressable>, 'ref'>;

/** The caller's style overrides the feedback: a background colour of the caller hides `darkBackground`. */
export const getPressableStyle = ({ feedbackMode, style }: PressStyle = {}) => {
  if (!feedbackMode && !style) return undefined;
  return (state: { pressed: boolean }) =>
    [
      state.pressed && feedbackMode && PRESSED_STYLES[feedbackMode],
      typeof style === 'function' ? style(state) : style,
    ].filter(Boolean);
};

export const Press = memo(function Press({ feedbackMode, style, onPress, ...others }: PressProps) {
  return (
    <Pressable
      onKeyDown={pressOnSpaceKey}
      // Otherwise TalkBack reads all texts inside at once, and then each again.
      importantForAccessibility={others.accessible === false ? 'no' : undefined}
      {...others}
      onPress={onPress && ignoreStrayTaps(onPress)}
      style={getPressableStyle({ feedbackMode, style })}
    />
  );
});
