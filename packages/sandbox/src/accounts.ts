import { randomUUID } from 'node:crypto';
import type { Country } from '@tolvik/common/country';

export type Membership = {
  public_id: string;
  /** "recurrent" is granted along with a regular cleaning. */
  origin: 'paid' | 'recurrent';
  status: 'active' | 'requested';
  created_at: string;
  has_subscription_id: boolean;
};

/** What GET /user tells of a customer. */
export type User = {
  public_id: string;
  email: string;
  salutation: string;
  first_name: string;
  last_name: string;
  country_code: Country;
  membership: Membership | null;
  sponsorship: { code: string };
  last_order_review: { order_id: string; tolvik_rate: number } | null;
  tolvik_care_pairing_initialized: boolean;
  [field: string]: unknown;
};

export type Account = {
  user: User;
  /** Someone who only ever signed in through another service has none. */
  password?: string;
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
    add: (account: Account) => {
      accounts.set(account.user.public_id, account);
      return account;
    },
    /** All its sessions end with it. */
    remove: ({ user }: Account) => accounts.delete(user.public_id),

    openSession: (account: Account) => open(sessions, account),
    endSession: (token: string) => sessions.delete(token),
    ofSession: (token: string) => accountOf(sessions, token),

    /** For the pages of the customer area, which know their visitor by a cookie. */
    openWebSession: (account: Account) => open(webSessions, account),
    ofWebSession: (cookie: string) => accountOf(webSessions, cookie),

    /** Remembers who signs in with an identity of another service. */
    link: (identity: string, { user }: Account) => identities.set(identity, user.public_id),
    ofIdentity: (identity: string) => accountOf(identities, identity),
  };
};
