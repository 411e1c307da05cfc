import { getCurrentCountry } from '@tolvik/common/country';
import { user } from '@/data/endpoints/user';
import type { Dispatch } from '@/data/store/conventions/actions';
import { dispatchError } from '@/data/store/conventions/apiCall';
import type { WithBasket } from '@/data/store/slices/basket/reducer';
import type { NewUserState } from '@/data/store/slices/newUser';
import { FETCH_ERROR, START_SIGNIN } from '@/data/store/slices/users/actionTypes';
import { openSession } from './openSession';

type SignUpState = WithBasket & { newUser: NewUserState };

const composeNewUser = ({ newUser, basket }: SignUpState) => {
  const { salutation, first_name, last_name, password, address_details, phone, email, address } = newUser;
  return {
    salutation,
    first_name,
    last_name,
    password,
    address_details,
    phone,
    email,
    ...address,
    universe_creation: basket.universe,
    country_code: getCurrentCountry(),
  };
};

/** Creates an account from the sign-up form, and signs the customer in. */
export const signup = () => async (dispatch: Dispatch, getState: () => SignUpState) => {
  dispatch({ type: START_SIGNIN });
  await openSession(dispatch, {
    send: () => user.create(composeNewUser(getState())),
    onFailure: (error) => dispatchError(dispatch, FETCH_ERROR, error),
  });
};
