import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press, type PressProps } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';

const ARROWS = {
  next: { color: colors.ink100, size: 12 },
  to: { color: colors.primary100, size: 20 },
};

type NavigationItemProps = Omit<PressProps, 'children' | 'disabled' | 'style'> & {
  children?: ReactNode;
  /** What a screen reader says in place of the texts of the row. */
  label?: string;
  disabled?: boolean;
  arrow?: keyof typeof ARROWS | false;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 20 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  arrow: { marginLeft: 10 },
});

/** A row of a menu that opens another screen or page. */
export const NavigationItem = memo(function NavigationItem({
  children,
  label,
  disabled = false,
  arrow = 'next',
  feedbackMode = 'darkBackground',
  style,
  ...others
}: NavigationItemProps) {
  return (
    <Press
      role="button"
      aria-label={label}
      disabled={disabled}
      feedbackMode={feedbackMode}
      style={[styles.row, style]}
      {...others}
    >
      <View style={styles.content}>{children}</View>
      {arrow && !disabled ? <Icon name={arrow} {...ARROWS[arrow]} style={styles.arrow} /> : null}
    </Press>
  );
});
