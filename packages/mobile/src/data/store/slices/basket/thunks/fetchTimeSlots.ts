import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { createLatestRequest } from '@/core/http/latestRequest';
import { timeSlots } from '@/data/endpoints/timeSlots';
import type { Thunk } from '../../../conventions/actions';
import { dispatchError } from '../../../conventions/apiCall';
import { FETCH_TIME_SLOTS } from '../actionTypes';
import type { WithBasket } from '../reducer';
import { getTimeSlotsQuery } from './timeSlotsQuery';

const requests = createLatestRequest();

/** Fetches the closed time slots of the given day, or of the next days. */
export const fetchTimeSlots =
  (date?: DateTime): Thunk<Promise<void>, WithBasket> =>
  async (dispatch, getState) => {
    const query = getTimeSlotsQuery(getState(), date);
    const isLatest = requests.begin();
    // If the basket was reset since, it is no longer loading time slots.
    const isAwaited = () => isLatest() && getState().basket.closedTimeSlots.isLoading;
    dispatch({ type: FETCH_TIME_SLOTS.START });
    try {
      const response = await timeSlots.get(query);
      // The customer may have switched to another universe, which has other time slots.
      if (getState().basket.universe !== query.universe) return;
      dispatch({ type: FETCH_TIME_SLOTS.SUCCESS, payload: response, isOutdated: !isAwaited() });
    } catch (error) {
      if (isAwaited()) dispatchError(dispatch, FETCH_TIME_SLOTS.ERROR, error);
    }
  };
