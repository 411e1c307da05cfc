import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { AMOUNT_STYLE, PriceLine } from './containers';

/** `detail` is a part of the price, `sum` a subtotal, and `total` the amount that the customer pays. */
type AmountKind = 'detail' | 'sum' | 'total';

type AmountLineProps = {
  label: ReactNode;
  amount: string;
  kind?: AmountKind;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ label: { flexShrink: 1 } });

const AMOUNT_TEXTS = { detail: Text.SM, sum: Text, total: Text.MDBold };

/** A long label wraps; its amount never does. */
export function AmountLine({ label, amount, kind = 'detail', style }: AmountLineProps) {
  const Label = kind === 'total' ? Text.MDBold : Text;
  const Amount = AMOUNT_TEXTS[kind];
  return (
    <PriceLine style={style}>
      {isValidElement(label) ? label : <Label style={styles.label}>{label}</Label>}
      <Amount color={kind === 'detail' ? colors.ink50 : undefined} style={AMOUNT_STYLE}>
        {amount}
      </Amount>
    </PriceLine>
  );
}
