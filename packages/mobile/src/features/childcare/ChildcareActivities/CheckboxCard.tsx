/*
 * Draws a card whose pressable surface acts as one checkbox, with the tick square in its upper
 * left corner. It holds no state: a press reports the opposite of the current value, and the tick
 * changes only when the parent passes the new value back.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { Card } from '@/ui/cards/Card';
import { getAriaSelectedProps } from '@/ui/cards/getAriaSelectedProps';
import { CheckboxSquare } from '@/ui/choices/Checkbox';

type CheckboxCardProps = {
  accessibilityLabel: string;
  value: boolean;
  /**
   * Receives the wanted state, not the current one: a press while value is false calls it with
   * true.
   */
  onChange: (value: boolean) => void;
  children: ReactNode;
  /** Rendered below the pressable area, because screen readers can't reach an input inside it. */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  surface: { flexGrow: 1 },
  square: { position: 'absolute', top: 4, left: 4 },
});

export const CheckboxCard = ({
  accessibilityLabel,
  value,
  onChange,
  children,
  footer,
  style,
}: CheckboxCardProps) => (
  <Card hasControls style={style}>
    <Press
      role="checkbox"
      aria-label={accessibilityLabel}
      {...getAriaSelectedProps('checkbox', value)}
      onPress={() => onChange(!value)}
      style={styles.surface}
    >
      {children}
      <View style={styles.square}>
        <CheckboxSquare checked={value} />
      </View>
    </Press>
    {footer}
  </Card>
);
