import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { followThunk } from '@/data/queries/followThunk';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { getCurrentConfig } from '@/data/store/slices/config';
import type { RootState } from '@/data/store/store';

/**
 * Creates a request for regular childcare, which does not cost anything yet. Returns null if the server rejects the
 * request. The store then contains the errors.
 */
export const createChildcarePotential =
  (): Thunk<Promise<PotentialRecord | null>, RootState> => async (dispatch, getState) => {
    const request = { hasMembership: false, config: getCurrentConfig(getState()) };
    await followThunk('booking', dispatch(actions.basket.createPotential(request)));
    return getState().basket.potentialCreation.result;
  };
