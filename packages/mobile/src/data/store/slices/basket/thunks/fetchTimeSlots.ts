import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { timeSlots } from '@/data/endpoints/timeSlots';
import type { Action, Thunk } from '../../../conventions/actions';
import { apiCall } from '../../../conventions/apiCall';
import { filterDispatch } from '../../../conventions/filterDispatch';
import { FETCH_TIME_SLOTS } from '../actionTypes';
import type { WithBasket } from '../reducer';
import { getTimeSlotsQuery } from './timeSlotsQuery';

/** Fetches the closed time slots of the given day, or of the next days. */
export const fetchTimeSlots =
  (date?: DateTime): Thunk<Promise<Action>, WithBasket> =>
  (dispatch, getState) => {
    const query = getTimeSlotsQuery(getState(), date);
    // The customer may switch to another universe, which has other time slots.
    const isSameUniverse = () => getState().basket.universe === query.universe;
    const fetch = apiCall(FETCH_TIME_SLOTS, () => timeSlots.get(query));
    return fetch(filterDispatch(dispatch, getState, isSameUniverse));
  };
