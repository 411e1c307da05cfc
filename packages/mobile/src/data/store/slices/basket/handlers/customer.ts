import type { BasketState } from '@tolvik/common/basket/basketState';
import { getCustomerFromUser } from '@tolvik/common/basket/getCustomerFromUser';
import { shallowEqual } from 'react-redux';
import type { User } from '@/data/session/user';
import type { Action } from '../../../conventions/actions';
import type { Handlers } from '../../../conventions/exporter';
import { FETCH_CUSTOMER, UPDATE } from '../../users/actionTypes';

/** The pro calls the number in the booking: it must be the new one if the customer has changed it meanwhile. */
const updateCustomer = (state: BasketState, { payload }: Required<Action<User>>) => {
  const isChosen = state.customer.first_name !== undefined;
  const customer = getCustomerFromUser(payload);
  const isOutdated = isChosen && state.isBookingForSelf && !shallowEqual(state.customer, customer);
  return isOutdated ? { ...state, customer } : state;
};

export const customer: Handlers<BasketState> = {
  [FETCH_CUSTOMER.SUCCESS]: updateCustomer,
  [UPDATE.SUCCESS]: updateCustomer,
};
