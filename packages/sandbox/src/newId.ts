import { randomBytes } from 'node:crypto';

/** Short, so that a developer can copy an id from the console. */
export const newId = (kind: string) => `${kind}_${randomBytes(4).toString('hex')}`;
