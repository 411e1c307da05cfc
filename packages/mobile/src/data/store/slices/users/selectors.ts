/*
 * Reads the customer and the session hash, and treats a customer without an email address as
 * absent.
 */
import type { User } from '@/data/session/user';
import type { UsersState } from './state';

export type WithUsers = { users: UsersState };

export const getCurrentUser = ({ users }: WithUsers) =>
  users.current.email ? (users.current as User) : undefined;
export const sessionHashSelector = ({ users }: WithUsers) => users.sessionHash;
