/*
 * Offers customers without a session a link to sign in, in place of their earlier addresses.
 */
import { translate } from '@tolvik/common/texts/translate';
import { useMainStackNavigation } from '@/navigation/hooks';
import { AddressRow } from './AddressRow';

const t = translate('screens.location_selection.previous_addresses');

/** Opens the sign-in, which returns to LocationSelection. */
export function PreviousAddressNotSignedIn() {
  const navigation = useMainStackNavigation();
  const signIn = () =>
    navigation.navigate('SignIn', {
      nextScreen: 'LocationSelection',
      context: 'booking_tunnel',
      trackingContext: 'LocationSelectionTunnel',
    });
  // The test ID is the one that the loaded list has, so tests can wait for either in the same way.
  return (
    <AddressRow onPress={signIn} testID="previous-addresses-loaded">
      {t('.not_signed_in_user_address')}
    </AddressRow>
  );
}
