import { cleanTypedText } from '@tolvik/common/format/text';
import type { User } from './user';

/** Not compared: the address search may return slightly different coordinates for the same address. */
const COORDINATES = ['lat', 'lng'];

const toComparable = (value: unknown) => (typeof value === 'string' ? cleanTypedText(value) : (value ?? ''));

/**
 * Treats null and an empty string as equal: a field that was filled in and cleared has not changed. Ignores spaces
 * around a saved name, because the form removes them.
 */
export const hasChanges = (user: User, edits: Partial<User>) => {
  const saved: Record<string, unknown> = user;
  return Object.entries(edits).some(
    ([field, value]) => !COORDINATES.includes(field) && toComparable(value) !== toComparable(saved[field]),
  );
};

/** The edits that the saved profile does not contain. */
export const getUnsavedEdits = (edits: Partial<User>, saved: Partial<User>): Partial<User> => {
  const savedFields: Record<string, unknown> = saved;
  return Object.fromEntries(Object.entries(edits).filter(([field, value]) => value !== savedFields[field]));
};
