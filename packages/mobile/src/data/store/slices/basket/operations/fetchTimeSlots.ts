import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { timeSlots } from '@/data/endpoints/timeSlots';
import { createLatestRequest } from '@/data/http/latestRequest';
import type { Operation } from '../../../conventions/actions';
import { dispatchError } from '../../../conventions/apiCall';
import { FETCH_TIME_SLOTS } from '../actionTypes';
import type { WithBasket } from '../reducer';
import { getTimeSlotsQuery } from './timeSlotsQuery';

const requests = createLatestRequest();

/** Asks when no pro can come: on the given day, or in the next days. */
export const fetchTimeSlots =
  (date?: DateTime): Operation<Promise<void>, WithBasket> =>
  async (dispatch, getState) => {
    const query = getTimeSlotsQuery(getState(), date);
    const isLatest = requests.begin();
    // A basket that was emptied since waits for no answer.
    const isAwaited = () => isLatest() && getState().basket.closedTimeSlots.isLoading;
    dispatch({ type: FETCH_TIME_SLOTS.START });
    try {
      const answer = await timeSlots.get(query);
      // The customer may have gone on to another universe, whose pros have other hours.
      if (getState().basket.universe !== query.universe) return;
      dispatch({ type: FETCH_TIME_SLOTS.SUCCESS, payload: answer, isOutdated: !isAwaited() });
    } catch (error) {
      if (isAwaited()) dispatchError(dispatch, FETCH_TIME_SLOTS.ERROR, error);
    }
  };
