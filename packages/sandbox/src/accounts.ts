import { randomUUID } from 'node:crypto';
import type { UserRecord } from '@tolvik/common/user';

export type Account = {
  user: UserRecord;
  /** Unset if the customer only signs in through Facebook, Google or Apple. */
  password?: string;
  /** The tax office has approved the instant tax credit: each payment is reduced by it. */
  hasTaxCredit?: boolean;
  /** The phone that sent the last request, with its push subscription. */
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
    findByEmail: (email: string) =>
      [...accounts.values()].find(({ user }) => user.email.toLowerCase() === email.trim().toLowerCase()),
    findBySponsorship: (code: string) =>
      [...accounts.values()].find(({ user }) => user.sponsorship?.code === code),
    findByMembership: (publicId: string) =>
      [...accounts.values()].find(({ user }) => user.membership?.public_id === publicId),
    add: (account: Account) => {
      accounts.set(account.user.public_id, account);
      return account;
    },
    /** Also ends all sessions of the account, because they refer to it by its id. */
    remove: ({ user }: Account) => accounts.delete(user.public_id),

    openSession: (account: Account) => open(sessions, account),
    endSession: (token: string) => sessions.delete(token),
    findBySession: (token: string) => accountOf(sessions, token),

    /** For the web pages of the customer area, which identify the customer by a cookie. */
    openWebSession: (account: Account) => open(webSessions, account),
    findByWebSession: (cookie: string) => accountOf(webSessions, cookie),

    /** Links a Facebook, Google or Apple identity to the account. */
    link: (identity: string, { user }: Account) => identities.set(identity, user.public_id),
    findByIdentity: (identity: string) => accountOf(identities, identity),
  };
};
