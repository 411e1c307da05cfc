/*
 * Shows the free parking checkbox and the details field without holding state: the values come
 * from the parent, and changes go back through the two callbacks. `Address` mounts it only when it
 * has both setters, which is why they are required here and optional there.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/ui/choices/Checkbox';
import { Input } from '@/ui/inputs/Input';
import { Text } from '@/ui/typography/Text';
import { useIsSendingBooking } from '../payment/useSendBooking';

const t = translate('basket');

type AddressEntryProps = {
  details?: string;
  setDetails: (details: string) => void;
  hasFreeParking: boolean;
  toggleFreeParking: () => void;
};

const styles = StyleSheet.create({ fields: { gap: 10 } });

export const AddressEntry = ({
  details,
  setDetails,
  hasFreeParking,
  toggleFreeParking,
}: AddressEntryProps) => {
  // Locks both controls while the booking is being sent, so that the details on screen can't
  // change during the request.
  const isSendingBooking = useIsSendingBooking();
  return (
    <View style={styles.fields}>
      <Checkbox
        checked={hasFreeParking}
        label={t('.free_parking')}
        onPress={toggleFreeParking}
        isDisabled={isSendingBooking}
      >
        {/* More would break the longest word. */}
        <Text maxFontSizeMultiplier={1.8}>{t('.free_parking')}</Text>
      </Checkbox>
      <Input
        name="address_details"
        placeholder={t('inputs.address_details.placeholder')}
        value={details ?? ''}
        onChangeText={setDetails}
        editable={!isSendingBooking}
        hasMargin={false}
      />
    </View>
  );
};
