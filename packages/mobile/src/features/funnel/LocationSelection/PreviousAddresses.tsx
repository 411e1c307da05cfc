/*
 * Loads the earlier addresses and shows them as rows, a hint if there are none, or the error.
 * Pressing a row passes the complete address to the parent, which decides what to do with it.
 */
import type { PostalAddress } from '@tolvik/common/address';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useGetPreviousAddressesQuery } from '@/data/queries/previousAddresses';
import { Alert } from '@/ui/alerts/Alert';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { AddressRow } from './AddressRow';

const t = translate('screens.location_selection.previous_addresses');

/**
 * Set on all three results but not while loading, so its presence means that the request has
 * finished.
 */
const TEST_ID = 'previous-addresses-loaded';

const styles = StyleSheet.create({ message: { marginTop: 12 } });

/** Addresses of earlier bookings, which the customer can choose without a search. */
export function PreviousAddresses({ onClick }: { onClick: (address: PostalAddress) => void }) {
  const { previousAddresses, previousAddressesError } = useGetPreviousAddressesQuery();

  if (previousAddressesError)
    return <Alert type="error" content={previousAddressesError} style={styles.message} testID={TEST_ID} />;
  // Still loading: an empty list is a result of its own and gets the hint below.
  if (!previousAddresses) return null;
  if (previousAddresses.length === 0)
    return (
      <Text color={colors.ink50} style={styles.message} testID={TEST_ID}>
        {t('.no_previous_address')}
      </Text>
    );
  // Separators go between the rows: of three addresses, those at index 0 and 1 get one.
  return (
    <View testID={TEST_ID}>
      {previousAddresses.map((address, index) => (
        <AddressRow
          key={address.address}
          hasSeparator={index < previousAddresses.length - 1}
          onPress={() => onClick(address)}
        >
          {address.address}
        </AddressRow>
      ))}
    </View>
  );
}
