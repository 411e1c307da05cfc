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
 * The edits that differ from the saved profile. Treats null and an empty string as equal: a field that was filled in and
 * cleared has not changed. Ignores spaces around a saved name, because the form removes them.
 */
export const getChanges = (user: Partial<User>, edits: Partial<User>): Partial<User> => {
  const saved: Record<string, unknown> = user;
  const isChanged = ([field, value]: [string, unknown]) =>
    !COORDINATES.includes(field) && toComparable(field, value) !== toComparable(field, saved[field]);
  const changes = Object.fromEntries(Object.entries(edits).filter(isChanged));
  // An address is only correct as a whole: the saved one may have been replaced from another device.
  const hasNewAddress = Object.keys(EMPTY_ADDRESS).some((field) => field in changes);
  if (!hasNewAddress) return changes;
  return Object.fromEntries(
    Object.entries(edits).filter(([field]) => field in changes || field in EMPTY_ADDRESS),
  );
};

export const hasChanges = (user: Partial<User>, edits: Partial<User>) =>
  Object.keys(getChanges(user, edits)).length > 0;
