import type { PostalAddress } from '@tolvik/common/address';
import type { User } from '@/data/session/user';

/** All fields that the customer has edited, even if they are back to the saved value. */
export type ProfileEdits = Partial<User>;

/** Sends an empty street number if the new address has none. Otherwise the server would keep the old number. */
export const toAddressEdits = (address: PostalAddress): ProfileEdits => ({
  ...address,
  street_number: address.street_number ?? '',
});

/** The form reports the values of all its inputs at each change. Keeps only those that the customer has edited. */
export const getTypedEdits = (inputs: ProfileEdits, initialUser: User, edits: ProfileEdits): ProfileEdits => {
  const shown: Record<string, unknown> = initialUser;
  return Object.fromEntries(
    Object.entries(inputs).filter(([field, value]) => field in edits || value !== shown[field]),
  );
};
