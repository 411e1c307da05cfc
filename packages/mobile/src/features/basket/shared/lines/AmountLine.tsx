import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { PriceLine } from './containers';

type AmountLineProps = {
  label: ReactNode;
  amount: string;
  /** For what the customer pays, among what it is made of. */
  isBold?: boolean;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ label: { flexShrink: 1 } });

/** A long label wraps; its amount never does. */
export function AmountLine({ label, amount, isBold = false, style }: AmountLineProps) {
  const Label = isBold ? Text.MDBold : Text;
  return (
    <PriceLine style={style}>
      <Label style={styles.label}>{label}</Label>
      {isBold ? <Text.MDBold>{amount}</Text.MDBold> : <Text.SM color={colors.ink50}>{amount}</Text.SM>}
    </PriceLine>
  );
}
