import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { actions } from '@/data/store/actions';
import type { Operation } from '@/data/store/conventions/actions';
import { getCurrentConfig } from '@/data/store/slices/config';
import type { RootState } from '@/data/store/store';
import { getCustomerFromUser } from '@/features/funnel/shared/getCustomerFromUser';

/**
 * Asks for regular care, which is always for the customer and costs nothing yet. Gives the request, or null when it
 * was refused: the store then knows why.
 */
export const requestCare =
  (): Operation<Promise<PotentialRecord | null>, RootState> => async (dispatch, getState) => {
    const { setBasketAttributeValue, createPotential } = actions.basket;
    dispatch(setBasketAttributeValue('customer', getCustomerFromUser(getState().users.current)));
    await dispatch(createPotential({ hasMembership: false, config: getCurrentConfig(getState()) }));
    return getState().basket.potentialCreation.result;
  };
