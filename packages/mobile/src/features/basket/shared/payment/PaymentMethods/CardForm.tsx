import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { CardField, type CardFieldProps } from '@/integrations/payment/payment';
import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';

const t = translate('inputs.credit_card_number');

const CARD_STYLE = {
  backgroundColor: colors.ink10,
  textColor: colors.ink100,
  placeholderColor: colors.ink50,
  borderRadius: 8,
  fontSize: 15,
  fontFamily: fontMaker({ family: 'WorkSans' }).fontFamily,
};
const styles = StyleSheet.create({ field: { width: '100%', height: 45, marginTop: 20 } });

/** Where a card is typed. We learn no more of it than whether it is complete. */
export function CardForm({ onChange }: Pick<CardFieldProps, 'onChange'>) {
  // What was typed goes with the field: a card that nobody can read any more must not count as ready.
  const forgetCard = useEffectEvent(() => onChange({ complete: false }));
  useEffect(() => () => forgetCard(), []);

  return (
    <CardField
      onChange={onChange}
      numberPlaceholder={t('.placeholder')}
      style={styles.field}
      cardStyle={CARD_STYLE}
    />
  );
}
