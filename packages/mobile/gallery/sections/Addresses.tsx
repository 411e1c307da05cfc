import { NavigationContainer } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { PostalAddress } from '@tolvik/common/address';
import { useState } from 'react';
import { View } from 'react-native';
import { PreviousAddresses } from '@/features/funnel/LocationSelection/PreviousAddresses';
import { PreviousAddressNotSignedIn } from '@/features/funnel/LocationSelection/PreviousAddressNotSignedIn';
import { WoosmapAutocomplete } from '@/ui/inputs/address/WoosmapAutocomplete';
import { Text } from '@/ui/typography/Text';

const queryClient = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
queryClient.setQueryData(
  ['previous_addresses'],
  [
    { address: '12 Rue de Charonne, 75011 Paris, France' },
    { address: '118 Avenue du Maréchal de Lattre de Tassigny, 94120 Fontenay-sous-Bois, France' },
  ],
);

/** Type five letters to see suggestions from the marketplace. */
const Search = () => {
  const [address, setAddress] = useState<PostalAddress>({});
  const [error, setError] = useState<string>();
  return (
    <WoosmapAutocomplete
      apiKey="sandbox"
      error={error}
      formattedAddress={address.address}
      setAddressError={setError}
      setAddressFields={setAddress}
    />
  );
};

export const Addresses = () => (
  <QueryClientProvider client={queryClient}>
    <NavigationContainer>
      <View style={{ minHeight: 400 }}>
        <Search />
        <Text>…</Text>
        <PreviousAddresses isSignedIn onClick={() => {}} />
        <PreviousAddressNotSignedIn />
      </View>
    </NavigationContainer>
  </QueryClientProvider>
);
