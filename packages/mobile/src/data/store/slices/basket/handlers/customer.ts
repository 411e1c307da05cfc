import type { BasketState } from '@tolvik/common/basket/basketState';
import { getCustomerFromUser } from '@tolvik/common/basket/getCustomerFromUser';
import type { User } from '@/data/session/user';
import type { Action } from '../../../conventions/actions';
import type { Handlers } from '../../../conventions/exporter';
import { FETCH_CUSTOMER, UPDATE } from '../../users/actionTypes';

/** The pro calls the number in the booking: it must be the new one if the customer has changed it meanwhile. */
const updateCustomer = (state: BasketState, { payload }: Required<Action<User>>) => {
  const isChosen = state.customer.first_name !== undefined;
  return isChosen && state.isBookingForSelf ? { ...state, customer: getCustomerFromUser(payload) } : state;
};

export const customer: Handlers<BasketState> = {
  [FETCH_CUSTOMER.SUCCESS]: updateCustomer,
  [UPDATE.SUCCESS]: updateCustomer,
};
