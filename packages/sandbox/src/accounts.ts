import { randomUUID } from 'node:crypto';
import type { Country } from '@tolvik/common/country';

export type User = {
  public_id: string;
  email: string;
  first_name: string;
  last_name: string;
  country_code: Country;
  [field: string]: unknown;
};

export type Account = { user: User; password: string };

export const createAccounts = (first: Account[]) => {
  const accounts = new Map(first.map((account) => [account.user.public_id, structuredClone(account)]));
  const sessions = new Map<string, string>();

  return {
    find: (email: string) =>
      [...accounts.values()].find(({ user }) => user.email.toLowerCase() === email.trim().toLowerCase()),
    add(account: Account) {
      accounts.set(account.user.public_id, account);
      return account;
    },
    /** Every session of the account ends with it. */
    remove({ user }: Account) {
      accounts.delete(user.public_id);
    },
    openSession({ user }: Account) {
      const token = randomUUID();
      sessions.set(token, user.public_id);
      return token;
    },
    endSession: (token: string) => sessions.delete(token),
    ofSession: (token: string) => accounts.get(sessions.get(token) ?? ''),
  };
};
