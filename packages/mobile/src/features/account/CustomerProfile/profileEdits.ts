import type { PostalAddress } from '@tolvik/common/address';
import { EMPTY_ADDRESS } from '@tolvik/common/addressDetail';
import { getChanges } from '@/data/session/profileChanges';
import type { User } from '@/data/session/user';

/** All fields that the customer has edited, even if they are back to the saved value. */
export type ProfileEdits = Partial<User>;

/** Sends an empty street number if the new address has none. Otherwise the server would keep the old number. */
export const toAddressEdits = (address: PostalAddress): ProfileEdits => ({
  ...address,
  street_number: address.street_number ?? '',
});

/** The form reports the values of all its inputs at each change. Keeps only those that the customer has edited. */
export const getTypedEdits = (inputs: ProfileEdits, user: User, edits: ProfileEdits): ProfileEdits => {
  const changes = getChanges(user, inputs);
  return Object.fromEntries(Object.entries(inputs).filter(([field]) => field in edits || field in changes));
};

/** While a booking is under way, the server refuses a new address, and all other edits with it. */
export const getAllowedEdits = ({ has_pending_orders }: User, edits: ProfileEdits): ProfileEdits =>
  has_pending_orders
    ? Object.fromEntries(Object.entries(edits).filter(([field]) => !(field in EMPTY_ADDRESS)))
    : edits;
