import { randomUUID } from 'node:crypto';
import type { UserRecord } from '@tolvik/common/user';

export type Account = {
  user: UserRecord;
  /** Someone who only ever signed in through another service has none. */
  password?: string;
  /** The tax credit is taken off each payment, now that the office has agreed. */
  hasTaxCredit?: boolean;
  /** The phone that asked last, with its push subscription. */
  device?: Record<string, unknown>;
};

export const createAccounts = (first: Account[]) => {
  const accounts = new Map(first.map((account) => [account.user.public_id, structuredClone(account)]));
  const sessions = new Map<string, string>();
  const webSessions = new Map<string, string>();
  const identities = new Map<string, string>();

  const open = (kind: Map<string, string>, { user }: Account) => {
    const token = randomUUID();
    kind.set(token, user.public_id);
    return token;
  };
  const accountOf = (kind: Map<string, string>, key: string) => accounts.get(kind.get(key) ?? '');

  return {
    get: (publicId: string) => accounts.get(publicId),
    find: (email: string) =>
      [...accounts.values()].find(({ user }) => user.email.toLowerCase() === email.trim().toLowerCase()),
    findByMembership: (publicId: string) =>
      [...accounts.values()].find(({ user }) => user.membership?.public_id === publicId),
    add: (account: Account) => {
      accounts.set(account.user.public_id, account);
      return account;
    },
    /** All its sessions end with it. */
    remove: ({ user }: Account) => accounts.delete(user.public_id),

    openSession: (account: Account) => open(sessions, account),
    endSession: (token: string) => sessions.delete(token),
    findBySession: (token: string) => accountOf(sessions, token),

    /** For the pages of the customer area, which know their visitor by a cookie. */
    openWebSession: (account: Account) => open(webSessions, account),
    findByWebSession: (cookie: string) => accountOf(webSessions, cookie),

    /** Remembers who signs in with an identity of another service. */
    link: (identity: string, { user }: Account) => identities.set(identity, user.public_id),
    findByIdentity: (identity: string) => accountOf(identities, identity),
  };
};
