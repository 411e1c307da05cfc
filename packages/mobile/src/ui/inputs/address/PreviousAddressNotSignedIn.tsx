import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import { AddressRow } from './AddressRow';

type SignInRoute = { SignIn: { nextScreen: string; context: string; trackingContext: string } };

const t = translate('screens.location_selection.previous_addresses');

/** Invites to sign in, and comes back to the choice of the address. */
export function PreviousAddressNotSignedIn() {
  const navigation = useNavigation<NavigationProp<SignInRoute>>();
  const signIn = () =>
    navigation.navigate('SignIn', {
      nextScreen: 'LocationSelection',
      context: 'booking_tunnel',
      trackingContext: 'LocationSelectionTunnel',
    });
  return (
    <AddressRow onPress={signIn} testID="previous-addresses-loaded">
      {t('.not_signed_in_user_address')}
    </AddressRow>
  );
}
