import * as restoreSession from '@/data/session/restoreSession';
import * as basket from './slices/basket/actions';
import * as config from './slices/config';
import * as newUser from './slices/newUser';
import * as proAccounts from './slices/proAccounts';
import * as universes from './slices/universes';
import * as users from './slices/users';

/** Everything that a screen can ask of the store, by slice. */
export const actions = {
  basket,
  config,
  newUser,
  proAccounts,
  universes,
  users: { ...users, ...restoreSession },
};
