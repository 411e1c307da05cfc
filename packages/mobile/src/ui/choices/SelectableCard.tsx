import { type ReactNode, useCallback } from 'react';
import { type Role, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Card } from '@/ui/cards/Card';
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
  /** "radio" when only one of the cards can be chosen. */
  accessibilityRole?: Role;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  card: { alignSelf: 'flex-start' },
  fullWidth: { width: '100%' },
  frame: { borderRadius: BORDER_RADIUS, padding: BORDER_WIDTH },
  content: {
    backgroundColor: colors.white100,
    borderRadius: BORDER_RADIUS - BORDER_WIDTH,
    justifyContent: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flexDirection: 'column', alignItems: 'flex-start' },
});

/** A choice that carries more than a word: a gradient frame marks it. */
export function SelectableCard<Value>({
  value,
  onPress,
  isSelected = false,
  size = 'md',
  hasFullWidth = false,
  accessibilityLabel,
  accessibilityRole = 'checkbox',
  style,
  children,
}: SelectableCardProps<Value>) {
  const choose = useCallback(() => onPress?.(value), [onPress, value]);
  return (
    <Card
      onPress={choose}
      selected={isSelected}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      style={[styles.card, hasFullWidth && styles.fullWidth, style]}
    >
      <Gradient colors={isSelected ? undefined : colors.white100} style={styles.frame}>
        <View
          style={[
            styles.content,
            { padding: PADDING_BY_SIZE[size] - BORDER_WIDTH },
            size === 'lg' ? styles.column : styles.row,
          ]}
        >
          {children}
        </View>
      </Gradient>
    </Card>
  );
}
