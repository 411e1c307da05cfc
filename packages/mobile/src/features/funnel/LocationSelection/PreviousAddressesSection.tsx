/*
 * Chooses between the list of earlier addresses and a link to sign in, under a common title. A
 * chosen address goes straight to the parent through onChoose.
 */
import type { PostalAddress } from '@tolvik/common/address';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Title } from '@/ui/typography/Title';
import { AddressRow } from './AddressRow';
import { PreviousAddresses } from './PreviousAddresses';

const t = translate('screens.location_selection.previous_addresses');

/** Opens the sign-in, which returns to LocationSelection. */
function PreviousAddressNotSignedIn() {
  const navigation = useMainStackNavigation();
  // nextScreen brings the customer back to this step, where the list then replaces the link.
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

/** Addresses of earlier bookings, or a link to sign in. */
export function PreviousAddressesSection({ onChoose }: { onChoose: (address: PostalAddress) => void }) {
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  const hasCatalogue = useAppSelector(hasCatalogueForCurrentCountry);
  // Without the catalogue of the country, even the title is left out.
  if (!hasCatalogue) return null;
  // The list is mounted for signed-in customers only, so its query doesn't run for others.
  return (
    <View>
      <Title.SM role="heading">{t('.title')}</Title.SM>
      {isSignedIn ? <PreviousAddresses onClick={onChoose} /> : <PreviousAddressNotSignedIn />}
    </View>
  );
}
