import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/icons/Icon';
import { images } from '@/ui/images/images';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { getCardIcon } from '../shared/payment/PaymentMethods/cardIcons';
import { onlyShowLast4Numbers } from '../shared/payment/PaymentMethods/onlyShowLast4Numbers';

const t = translate('components.credit_card');

export type CreditCardReference = { stripeId: string; last4: string };

type CreditCardProps = CreditCardReference & {
  brand: string;
  expDate: string;
  removable: boolean;
  onRemove: (card: CreditCardReference) => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  card: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 100, padding: 15, gap: 10 },
  // Leaves room for the delete button: on narrow phones, the card number would run under it.
  belowButton: { paddingTop: 30 },
  icon: { width: 55, height: 35 },
  texts: { flexShrink: 1, gap: 5 },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

export const CreditCard = memo(function CreditCard({
  brand,
  expDate,
  last4,
  stripeId,
  removable,
  onRemove,
  style,
}: CreditCardProps) {
  return (
    <Card
      hasControls
      accessibilityLabel={t('.credit_card_label', { brand, last4 })}
      style={[styles.card, style]}
    >
      <View style={[styles.row, removable && styles.belowButton]}>
        <Image
          source={getCardIcon(brand) ?? images.paymentCardIcons.cb}
          alt={t('.card_icon', { brand })}
          resizeMode="contain"
          style={styles.icon}
        />
        <View style={styles.texts}>
          <Title.MD>{onlyShowLast4Numbers(last4)}</Title.MD>
          <Text>{t('.exp_date', { expDate })}</Text>
        </View>
      </View>
      {removable ? (
        <Press
          role="button"
          aria-label={t('.remove_credit_card', { brand, last4 })}
          feedbackMode="reduceOpacity"
          onPress={() => onRemove({ stripeId, last4 })}
          style={styles.remove}
        >
          <Icon name="no" size={16} />
        </Press>
      ) : null}
    </Card>
  );
});
