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

/** Undefined until the customer types something. */
export type TypedCard = { complete: boolean } | undefined;

export type CardFormProps = { onChange: (card: TypedCard) => void };

/** The card field of the payment service. The app only learns whether the card is complete. */
export function CardForm({ onChange }: CardFormProps) {
  // The typed card is lost when the field unmounts, so it must not count as ready any more.
  const clearCard = useEffectEvent(() => onChange(undefined));
  useEffect(() => () => clearCard(), []);

  return (
    <CardField
      onChange={onChange}
      numberPlaceholder={t('.placeholder')}
      style={styles.field}
      cardStyle={CARD_STYLE}
    />
  );
}
