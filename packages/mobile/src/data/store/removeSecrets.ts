import type { BasketState } from '@tolvik/common/basket/basketState';
import type { NewUserState } from './slices/newUser';
import type { UsersState } from './slices/users/state';

type Personal = { users: UsersState; newUser: NewUserState; basket: BasketState };

/**
 * What an error report may tell: nothing that opens an account, a session or a payment.
 * The catalogue and the configuration are the same for everyone, and large.
 */
export const removeSecrets = <State extends Personal>(state: State | undefined) => {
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
