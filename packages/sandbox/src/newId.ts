import { randomBytes } from 'node:crypto';

/** Short enough to be copied from the console into a request. */
export const newId = (kind: string) => `${kind}_${randomBytes(4).toString('hex')}`;
