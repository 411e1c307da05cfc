import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { timeSlots } from '@/data/endpoints/timeSlots';
import type { Operation } from '../../../conventions/actions';
import { toErrorPayload } from '../../../conventions/apiCall';
import { FETCH_TIME_SLOTS } from '../actionTypes';
import type { WithBasket } from '../reducer';
import { getTimeSlotsQuery } from './timeSlotsQuery';

/** Asks when no pro can come: on the given day, or in the next days. */
export const fetchTimeSlots =
  (date?: DateTime): Operation<Promise<void>, WithBasket> =>
  async (dispatch, getState) => {
    const query = getTimeSlotsQuery(getState(), date);
    const request = Symbol('time slots');
    dispatch({ type: FETCH_TIME_SLOTS.START, request });
    try {
      const answer = await timeSlots.get(query);
      // The customer may have gone on to another universe, whose pros have other hours.
      if (getState().basket.universe !== query.universe) return;
      dispatch({ type: FETCH_TIME_SLOTS.SUCCESS, payload: answer, request });
    } catch (error) {
      dispatch({ type: FETCH_TIME_SLOTS.ERROR, payload: toErrorPayload(error), request });
    }
  };
