import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import type { PaywallActions } from './usePaywallActions';

const t = translate('modals.membership_paywall');

const styles = StyleSheet.create({ buttons: { gap: 10, paddingVertical: 5 } });

export const PaywallButtons = ({ requestPaidMembership, refusePaidMembership }: PaywallActions) => (
  <View style={styles.buttons}>
    <Button variant="black" size="lg" hasFullWidth onPress={requestPaidMembership}>
      {t('.buttons.accept_membership', {
        pricePerMonth: formatMembershipPrice(),
      })}
    </Button>
    <Text.MDBold centered color={colors.pink120}>
      {t('.cancellable_membership')}
    </Text.MDBold>
    <TextButton centered onPress={refusePaidMembership}>
      {t('.buttons.refuse_membership')}
    </TextButton>
  </View>
);
