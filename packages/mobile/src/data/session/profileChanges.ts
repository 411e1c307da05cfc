import type { User } from './user';

/** Not compared: the address search may return slightly different coordinates for the same address. */
const COORDINATES = ['lat', 'lng'];

/** Treats null and an empty string as equal: a field that was filled in and cleared has not changed. */
export const hasChanges = (user: User, edits: Partial<User>) => {
  const saved: Record<string, unknown> = user;
  return Object.entries(edits).some(
    ([field, value]) => !COORDINATES.includes(field) && (value ?? '') !== (saved[field] ?? ''),
  );
};

/** The edits that the saved profile does not contain. */
export const getUnsavedEdits = (edits: Partial<User>, saved: Partial<User>): Partial<User> => {
  const savedFields: Record<string, unknown> = saved;
  return Object.fromEntries(Object.entries(edits).filter(([field, value]) => value !== savedFields[field]));
};
