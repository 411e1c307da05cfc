import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { CardField } from '@/integrations/payment/payment';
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

/** Absent until something is typed. */
export type TypedCard = { complete: boolean } | undefined;

export type CardFormProps = { onChange: (card: TypedCard) => void };

/** Where a card is typed. We learn no more of it than whether it is complete. */
export function CardForm({ onChange }: CardFormProps) {
  // The typed card is lost when the field unmounts, so it must not count as ready any more.
  const forgetCard = useEffectEvent(() => onChange(undefined));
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
