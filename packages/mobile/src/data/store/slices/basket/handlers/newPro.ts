import type { BasketState } from '@tolvik/common/basket/basketState';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { PotentialRecord, Serialized } from '@tolvik/common/bookings/types';
import type { Action } from '../../../conventions/actions';
import type { Handlers } from '../../../conventions/exporter';
import { onUpdateError, onUpdateStart } from '../../../conventions/updateState';
import { FIND_NEW_PRO, UPDATE_POTENTIAL_PRO_GENDER } from '../actionTypes';

const onStart = (state: BasketState) => ({ ...state, newPro: onUpdateStart(state.newPro) });
const onSuccess = (state: BasketState, { payload }: Required<Action<Serialized<PotentialRecord>>>) => ({
  ...state,
  newPro: { ...state.newPro, isUpdating: false, isUpdated: true, current: bookingMapper(payload) },
});
const onError = (state: BasketState, action: Parameters<typeof onUpdateError>[1]) => ({
  ...state,
  newPro: onUpdateError(state.newPro, action),
});

/** The search for another pro, or for a pro of another gender. */
export const newPro: Handlers<BasketState> = {
  [FIND_NEW_PRO.START]: onStart,
  [FIND_NEW_PRO.SUCCESS]: onSuccess,
  [FIND_NEW_PRO.ERROR]: onError,
  [UPDATE_POTENTIAL_PRO_GENDER.START]: onStart,
  [UPDATE_POTENTIAL_PRO_GENDER.SUCCESS]: onSuccess,
  [UPDATE_POTENTIAL_PRO_GENDER.ERROR]: onError,
};
