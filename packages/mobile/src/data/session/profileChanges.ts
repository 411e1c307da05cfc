import { EMPTY_ADDRESS } from '@tolvik/common/addressDetail';
import { cleanTypedText } from '@tolvik/common/format/text';
import type { User } from './user';

/** Not compared: the address search may return slightly different coordinates for the same address. */
const COORDINATES = ['lat', 'lng'];

const toComparable = (field: string, value: unknown) => {
  if (typeof value !== 'string') return value ?? '';
  // The server may store the number without the spaces that the form adds.
  return field === 'phone' ? value.replace(/\s/g, '') : cleanTypedText(value);
};

/**
 * The fields whose value differs from the saved profile. Treats null and an empty string as equal: a field that was filled
 * in and cleared has not changed. Ignores spaces around a saved name, because the form removes them.
 */
export const getChanges = (saved: Partial<User>, edited: Partial<User>): Partial<User> => {
  const savedFields: Record<string, unknown> = saved;
  const isChanged = ([field, value]: [string, unknown]) =>
    !COORDINATES.includes(field) && toComparable(field, value) !== toComparable(field, savedFields[field]);
  const changes = Object.fromEntries(Object.entries(edited).filter(isChanged));
  // A new address is sent as a whole, with its coordinates.
  const hasNewAddress = Object.keys(EMPTY_ADDRESS).some((field) => field in changes);
  if (!hasNewAddress) return changes;
  return Object.fromEntries(
    Object.entries(edited).filter(([field]) => field in changes || field in EMPTY_ADDRESS),
  );
};

export const hasChanges = (saved: Partial<User>, edited: Partial<User>) =>
  Object.keys(getChanges(saved, edited)).length > 0;
