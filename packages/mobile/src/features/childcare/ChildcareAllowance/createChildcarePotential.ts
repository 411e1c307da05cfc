import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getCurrentConfig } from '@/data/store/slices/config';
import type { RootState } from '@/data/store/store';
import { getCustomerFromUser } from '@/features/funnel/shared/getCustomerFromUser';

/**
 * Creates a request for regular childcare. It is always for the customer, and does not cost anything yet.
 * Returns null if the server rejects the request. The store then contains the errors.
 */
export const createChildcarePotential =
  (): Thunk<Promise<PotentialRecord | null>, RootState> => async (dispatch, getState) => {
    const { setBasketAttributeValue, createPotential } = actions.basket;
    dispatch(setBasketAttributeValue('customer', getCustomerFromUser(getState().users.current)));
    await dispatch(createPotential({ hasMembership: false, config: getCurrentConfig(getState()) }));
    return getState().basket.potentialCreation.result;
  };
