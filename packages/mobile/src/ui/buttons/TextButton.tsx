import { memo } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { StandardText } from '@/ui/typography/StandardText';
import { getHitSlop } from './getHitSlop';
import { Press } from './Press';
import { useOnClickThrottled } from './useOnClickThrottled';

const LINK_COLOR = {
  normal: colors.ink100,
  primary: colors.primary100,
  secondary: colors.info100,
  tertiary: colors.ink50,
  success: colors.success100,
  error: colors.error100,
  dark: colors.ink100,
};

const SIZE_CONFIG = {
  md: { fontSize: 15, lineHeight: 1.333 },
  sm: { fontSize: 13, lineHeight: 1 },
  xxs: { fontSize: 9, lineHeight: 1 },
};

type TextButtonProps = {
  children?: string;
  centered?: boolean;
  size?: keyof typeof SIZE_CONFIG;
  type?: keyof typeof LINK_COLOR;
  onPress?: (event: GestureResponderEvent) => void;
  isLoading?: boolean;
  isDisabled?: boolean;
  style?: StyleProp<TextStyle>;
};

const styles = StyleSheet.create({
  // Lets a long text wrap.
  button: { maxWidth: '100%' },
  loading: { textDecorationLine: 'none' },
});

export const TextButton = memo(function TextButton({
  children,
  centered,
  size = 'md',
  type = 'normal',
  onPress,
  isLoading = false,
  isDisabled = false,
  style,
}: TextButtonProps) {
  const throttledPress = useOnClickThrottled(onPress);
  const { fontSize, lineHeight } = SIZE_CONFIG[size] ?? SIZE_CONFIG.md;
  return (
    <Press
      role="button"
      aria-busy={isLoading}
      disabled={isDisabled}
      hitSlop={getHitSlop(fontSize * lineHeight)}
      onPress={(event) => !isLoading && throttledPress(event)}
      style={styles.button}
    >
      <StandardText
        fontSize={fontSize}
        fontWeight="medium"
        lineHeight={fontSize * lineHeight}
        color={LINK_COLOR[type]}
        centered={centered}
        underlined
        style={[isLoading && styles.loading, style]}
      >
        {children}
      </StandardText>
    </Press>
  );
});
