import type { BasketState } from '@tolvik/common/basket/basketState';
import type { NewUserState } from './slices/newUser';
import type { UsersState } from './slices/users/state';

type StateWithSecrets = { users: UsersState; newUser: NewUserState; basket: BasketState };

/**
 * The state for error reports, without passwords, tokens and payment secrets. Also without the catalogue and the
 * configuration, which are large and the same for all customers.
 */
export const removeSecrets = <State extends StateWithSecrets>(state: State | undefined) => {
  if (!state) return null;
  const { users, newUser, basket } = state;
  return {
    ...state,
    universes: null,
    config: null,
    newUser: { ...newUser, password: undefined },
    users: {
      ...users,
      sessionHash: undefined,
      thirdPartyAuth: { ...users.thirdPartyAuth, accessToken: undefined },
    },
    basket: {
      ...basket,
      potentialValidation: { ...basket.potentialValidation, stripeClientSecret: undefined },
      potentialCreation: { ...basket.potentialCreation, paymentIntentClientSecret: undefined },
    },
  };
};
