import { memo } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';
import { pressWithSpace } from './spaceKey';

const PRESSED_STYLES = {
  darkBackground: { backgroundColor: withOpacity(colors.ink100, 0.06) },
  reduceOpacity: { opacity: 0.5 },
  none: { opacity: 1 },
} satisfies Record<string, ViewStyle>;

type FeedbackMode = keyof typeof PRESSED_STYLES;

type PressStyle = { feedbackMode?: FeedbackMode; style?: StyleProp<ViewStyle> };

export type PressProps = Omit<PressableProps, 'style'> & PressStyle;

/** The caller's style wins over the feedback: a background of its own hides the darker one. */
export const getPressableStyle = ({ feedbackMode, style }: PressStyle = {}) => {
  if (!feedbackMode && !style) return undefined;
  return ({ pressed }: { pressed: boolean }) =>
    [pressed && feedbackMode && PRESSED_STYLES[feedbackMode], style].filter(Boolean);
};

export const Press = memo(function Press({ feedbackMode, style, ...others }: PressProps) {
  return (
    <Pressable onKeyDown={pressWithSpace} {...others} style={getPressableStyle({ feedbackMode, style })} />
  );
});
