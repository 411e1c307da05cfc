import type { PostalAddress } from '@tolvik/common/address';
import type { User } from '@/data/session/user';

/** What the customer has touched, also when it is back to what it was. */
export type ProfileEdits = Partial<User>;

/** The search may place the same address a few metres further. */
const COORDINATES = ['lat', 'lng'];

/** A field that was filled in and emptied again is as empty as one that never held anything. */
export const hasChanges = (user: User, edits: ProfileEdits) => {
  const saved: Record<string, unknown> = user;
  return Object.entries(edits).some(
    ([field, value]) => !COORDINATES.includes(field) && (value ?? '') !== (saved[field] ?? ''),
  );
};

/** A house without a number must not inherit that of the house before, so its absence is said. */
export const toAddressEdits = (address: PostalAddress): ProfileEdits => ({
  ...address,
  street_number: address.street_number ?? '',
});

/** The inputs tell of themselves all at once. Those that nobody has touched stay as the marketplace has them. */
export const getTypedEdits = (inputs: ProfileEdits, start: User, edits: ProfileEdits): ProfileEdits => {
  const shown: Record<string, unknown> = start;
  return Object.fromEntries(
    Object.entries(inputs).filter(([field, value]) => field in edits || value !== shown[field]),
  );
};

/** What the customer has typed while the marketplace was saving the rest. */
export const getUnsavedEdits = (edits: ProfileEdits, saved: User): ProfileEdits => {
  const sent: Record<string, unknown> = saved;
  return Object.fromEntries(Object.entries(edits).filter(([field, value]) => value !== sent[field]));
};
