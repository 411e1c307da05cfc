/*
 * One saved card as a radio option, with the brand's picture, the masked number and the
 * expiration. The parent decides whether it is selected; a press reports the card's `stripe_id` as
 * `paymentMethodId`.
 */
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RadioBlock } from '@/ui/choices/RadioBlock';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { getCardIcon } from './cardIcons';
import { onlyShowLast4Numbers } from './onlyShowLast4Numbers';

const t = translate('screens.payment');

type ExistingCreditCardProps = {
  creditCard: SavedCreditCard;
  selected: boolean;
  onSelect: (choice: { paymentMethodId: string }) => void;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, flexShrink: 1 },
  icon: { width: 46, height: 28 },
  texts: { flexShrink: 1 },
});

/**
 * Builds a full date because the formatter needs one: month 3 of 2027 becomes `2027-03-01`. The
 * padding keeps the month at two digits, and the day is a filler that the month and year format
 * leaves out.
 */
const getExpiration = ({ exp_month, exp_year }: SavedCreditCard) =>
  formatDate(`${exp_year}-${String(exp_month).padStart(2, '0')}-01`, FORMATS.DATE.MONTH_YEAR_SHORT);

/**
 * `memo` compares props by identity, so it spares a render only while the parent passes the same
 * `onSelect` and the same card object.
 */
export const ExistingCreditCard = memo(function ExistingCreditCard({
  creditCard,
  selected,
  onSelect,
}: ExistingCreditCardProps) {
  const { stripe_id, brand, last_4 } = creditCard;
  // Undefined for a brand without a picture; the row then starts with the number, and the brand
  // remains in the accessibility label.
  const icon = getCardIcon(brand);
  const expiration = t('.expiration', { date: getExpiration(creditCard) });
  return (
    <RadioBlock
      checked={selected}
      onPress={() => onSelect({ paymentMethodId: stripe_id })}
      accessibilityLabel={`${t('.existing_card')} ${brand} ${last_4}, ${expiration}`}
      title={
        <View style={styles.row}>
          {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
          <View style={styles.texts}>
            <Text.MDBold>{onlyShowLast4Numbers(last_4)}</Text.MDBold>
            <Text color={withOpacity(colors.ink100, 0.6)}>{expiration}</Text>
          </View>
        </View>
      }
    />
  );
});
