import type { PostalAddress } from '@tolvik/common/address';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { useAppSelector } from '@/data/store/store';
import { Title } from '@/ui/typography/Title';
import { PreviousAddresses } from './PreviousAddresses';
import { PreviousAddressNotSignedIn } from './PreviousAddressNotSignedIn';

const t = translate('screens.location_selection.previous_addresses');

/** Addresses of earlier bookings, or a link to sign in. */
export function PreviousAddressesSection({ onChoose }: { onChoose: (address: PostalAddress) => void }) {
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  const hasCatalogue = useAppSelector(hasCatalogueForCurrentCountry);
  if (!hasCatalogue) return null;
  return (
    <View>
      <Title.SM role="heading">{t('.title')}</Title.SM>
      {isSignedIn ? <PreviousAddresses isSignedIn onClick={onChoose} /> : <PreviousAddressNotSignedIn />}
    </View>
  );
}
