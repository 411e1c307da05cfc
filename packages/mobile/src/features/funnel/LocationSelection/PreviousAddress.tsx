/*
 * Renders one earlier address as a row that hands its complete record to the callback, with a
 * separator unless it is the last.
 */
import type { PostalAddress } from '@tolvik/common/address';
import { AddressRow } from './AddressRow';

type PreviousAddressProps = {
  address: PostalAddress;
  onClick: (address: PostalAddress) => void;
  isLastItem: boolean;
};

export const PreviousAddress = ({ address, onClick, isLastItem }: PreviousAddressProps) => (
  <AddressRow hasSeparator={!isLastItem} onPress={() => onClick(address)}>
    {address.address}
  </AddressRow>
);
