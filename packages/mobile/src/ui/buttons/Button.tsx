import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import {
  BORDER_RADIUS,
  BORDER_WIDTH,
  BUTTON_COLORS_BY_VARIANT,
  BUTTON_CONFIG_BY_SIZE,
  type ButtonSize,
  type ButtonVariant,
} from './buttonConfig';
import { Gradient } from './Gradient';
import { getHitSlop } from './getHitSlop';
import { Press } from './Press';
import { useOnClickThrottled } from './useOnClickThrottled';

const t = translate('components.button');

export type ButtonProps = {
  children?: string;
  variant?: ButtonVariant;
  size?: ButtonSize;
  iconName?: IconName;
  isDisabled?: boolean;
  isLoading?: boolean;
  hasFullWidth?: boolean;
  /** For places without room for enlarged text. */
  maxFontSizeMultiplier?: number;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  surface: { justifyContent: 'center', borderRadius: BORDER_RADIUS },
  fullWidth: { width: '100%' },
  dimmed: { opacity: 0.5 },
  // Behind the content instead of around it: a child that grows would make the button as tall as its parent on phones.
  gradient: { ...StyleSheet.absoluteFill, borderRadius: BORDER_RADIUS },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flexShrink: 1 },
  spinner: { position: 'absolute' },
});

export function Button({
  children,
  variant = 'primary',
  size = 'md',
  iconName,
  isDisabled = false,
  isLoading = false,
  hasFullWidth = false,
  onPress,
  style,
  testID,
  maxFontSizeMultiplier,
}: ButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  const throttledPress = useOnClickThrottled(onPress);
  // An unknown variant or size, for example from the CMS, must not crash the screen.
  const buttonColors = BUTTON_COLORS_BY_VARIANT[variant] ?? BUTTON_COLORS_BY_VARIANT.primary;
  const config = BUTTON_CONFIG_BY_SIZE[size] ?? BUTTON_CONFIG_BY_SIZE.md;
  // While loading, icon and label are transparent but still there, so that the button keeps its width.
  const contentColor = isLoading ? 'transparent' : buttonColors.color;
  const borderWidth = variant === 'secondary' ? BORDER_WIDTH : 0;

  return (
    <Press
      role="button"
      aria-busy={isLoading}
      // Not disabled while loading, because a disabled button loses the focus in browsers.
      disabled={isDisabled}
      hitSlop={getHitSlop(config.height)}
      onPress={(event) => !isLoading && throttledPress(event)}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[
        styles.surface,
        {
          minHeight: config.height,
          borderColor: buttonColors.borderColor,
          borderWidth,
        },
        (isDisabled || isLoading) && styles.dimmed,
        hasFullWidth && styles.fullWidth,
        style,
      ]}
      testID={testID}
    >
      <Gradient
        colors={isPressed && !isLoading ? buttonColors.pressedBackground : buttonColors.background}
        style={styles.gradient}
      />
      <View
        style={[
          styles.content,
          {
            // Has an effect only if the label has several lines.
            paddingVertical: config.paddingVertical,
            // Without the border, so that a label has the same space in all variants.
            paddingHorizontal:
              (iconName ? config.paddingHorizontalWithIcon : config.paddingHorizontal) - borderWidth,
          },
        ]}
        testID="content-container"
      >
        {iconName ? (
          <Icon
            name={iconName}
            size={config.iconSize}
            color={contentColor}
            style={{ marginRight: config.iconRightMargin }}
          />
        ) : null}
        {isLoading ? (
          <ActivityIndicator
            size="small"
            color={buttonColors.color}
            accessibilityLabel={t('.loading')}
            style={styles.spinner}
          />
        ) : null}
        <config.Label
          centered
          color={contentColor}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          style={styles.label}
        >
          {children}
        </config.Label>
      </View>
    </Press>
  );
}
