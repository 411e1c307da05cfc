import type { ReactNode } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Press } from '@/ui/buttons/Press';

export type CheckboxWrapperProps = {
  checked: boolean;
  /** What a screen reader says. */
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  isDisabled?: boolean;
  /** Touches this far outside the children count too. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A checkbox without styles: only its children are visible. */
export const CheckboxWrapper = ({
  checked,
  label,
  onPress,
  isDisabled = false,
  hitSlop,
  style,
  children,
}: CheckboxWrapperProps) => (
  <Press
    role="checkbox"
    accessibilityHint="checkbox"
    aria-label={label}
    aria-checked={checked}
    disabled={isDisabled}
    hitSlop={hitSlop}
    onPress={onPress}
    style={style}
  >
    {children}
  </Press>
);
