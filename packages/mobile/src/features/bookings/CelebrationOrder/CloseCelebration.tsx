import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isPayingNow } from '@/features/basket/shared/payment/usePaymentMutation';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToHome } from '@/navigation/resets';
import { IconButton } from '@/ui/buttons/IconButton';

const t = translate('base');

const MARGIN = 20;

const styles = StyleSheet.create({ button: { position: 'absolute', right: MARGIN } });

/** Replaces the back button, because the screen has no header. */
export function CloseCelebration() {
  const navigation = useMainStackNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <IconButton
      iconName="close"
      type="secondary"
      label={t('.close')}
      // Back to the payment, if the customer was paying for another booking.
      onPress={() => (isPayingNow() ? navigation.goBack() : navigation.dispatch(resetNavigationToHome()))}
      style={[styles.button, { top: top || MARGIN }]}
    />
  );
}
