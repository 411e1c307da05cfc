import { type ReactNode, useCallback } from 'react';
import { type Role, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Press } from '@/ui/buttons/Press';
import { Card } from '@/ui/cards/Card';
import { getAriaSelectedProps } from '@/ui/cards/getAriaSelectedProps';
import { colors } from '@/ui/tokens/colors';
import {
  BORDER_RADIUS,
  BORDER_WIDTH,
  PADDING_BY_SIZE,
  type SelectableCardSize,
} from './selectableCardMetrics';

type SelectableCardProps<Value> = {
  value: Value;
  onPress?: (value: Value) => void;
  isSelected?: boolean;
  size?: SelectableCardSize;
  hasFullWidth?: boolean;
  accessibilityLabel?: string;
  /** Pass "radio" if only one of the cards can be selected. */
  accessibilityRole?: Role;
  /** Shown beside the content. A press on it does not select the card. */
  button?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  card: { alignSelf: 'flex-start' },
  fullWidth: { width: '100%' },
  frame: { borderRadius: BORDER_RADIUS, padding: BORDER_WIDTH },
  surface: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white100,
    borderRadius: BORDER_RADIUS - BORDER_WIDTH,
  },
  content: { flexGrow: 1, flexShrink: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flexDirection: 'column', alignItems: 'flex-start' },
});

/** An option with custom content. A gradient frame marks a selected card. */
export function SelectableCard<Value>({
  value,
  onPress,
  isSelected = false,
  size = 'md',
  hasFullWidth = false,
  accessibilityLabel,
  accessibilityRole = 'checkbox',
  button,
  style,
  children,
}: SelectableCardProps<Value>) {
  const choose = useCallback(() => onPress?.(value), [onPress, value]);
  const padding = PADDING_BY_SIZE[size] - BORDER_WIDTH;
  return (
    <Card style={[styles.card, hasFullWidth && styles.fullWidth, style]}>
      <Gradient colors={isSelected ? undefined : colors.white100} style={styles.frame}>
        <View style={styles.surface}>
          <Press
            role={accessibilityRole}
            aria-label={accessibilityLabel}
            {...getAriaSelectedProps(accessibilityRole, isSelected)}
            onPress={choose}
            style={[styles.content, { padding }, size === 'lg' ? styles.column : styles.row]}
          >
            {children}
          </Press>
          {button ? <View style={{ marginRight: padding }}>{button}</View> : null}
        </View>
      </Gradient>
    </Card>
  );
}
