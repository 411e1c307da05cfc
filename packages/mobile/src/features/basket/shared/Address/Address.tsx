import type { PostalAddress } from '@tolvik/common/address';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';
import { AddressEntry } from './AddressEntry';

const t = translate('basket');

export type AddressProps = {
  address?: PostalAddress | null;
  /** How to get to the door, as it is being typed. */
  addressDetails?: string;
  hasFreeParking?: boolean;
  /** Only a screen that gives both setters lets the customer write here. */
  setAddressDetails?: (details: string) => void;
  toggleHasFreeParking?: () => void;
};

/** Where the pro comes, and how they get to the door. */
export function Address({
  address,
  addressDetails,
  hasFreeParking = false,
  setAddressDetails,
  toggleHasFreeParking,
}: AddressProps) {
  const storedDetails = address?.address_details;
  const isEditable = Boolean(setAddressDetails && toggleHasFreeParking);
  // A booking stores what was typed: the fields must not fold up under the customer who is paying.
  const [wasKnown] = useState(Boolean(storedDetails));
  return (
    <Accordion
      icon="pointer-filled"
      iconLabel={t('.address_icon_label')}
      title={address?.address || t('.address')}
      // The customer has yet to say how to get there: the fields are not to be missed.
      withToggle={!isEditable || wasKnown}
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
