import type { PostalAddress } from '@tolvik/common/address';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';
import { AddressEntry } from './AddressEntry';

const t = translate('basket');

export type AddressProps = {
  address?: PostalAddress | null;
  /** The text in the field, such as the floor or the entry code. */
  addressDetails?: string;
  hasFreeParking?: boolean;
  /** The fields are read-only unless both setters are passed. */
  setAddressDetails?: (details: string) => void;
  toggleHasFreeParking?: () => void;
};

/** The address of the booking, with its details for the pro. */
export function Address({
  address,
  addressDetails,
  hasFreeParking = false,
  setAddressDetails,
  toggleHasFreeParking,
}: AddressProps) {
  const storedDetails = address?.address_details;
  const isEditable = Boolean(setAddressDetails && toggleHasFreeParking);
  // Only the value on mount counts: paying stores the typed details, which must not collapse the fields.
  const [hadStoredDetails] = useState(Boolean(storedDetails));
  return (
    <Accordion
      icon="pointer-filled"
      iconLabel={t('.address_icon_label')}
      title={address?.address || t('.address')}
      // Without stored details, the editable fields always stay open.
      withToggle={!isEditable || hadStoredDetails}
    >
      {setAddressDetails && toggleHasFreeParking ? (
        <AddressEntry
          details={addressDetails}
          setDetails={setAddressDetails}
          hasFreeParking={hasFreeParking}
          toggleFreeParking={toggleHasFreeParking}
        />
      ) : (
        <Text>{storedDetails || t('.address_no_additional_info')}</Text>
      )}
    </Accordion>
  );
}
