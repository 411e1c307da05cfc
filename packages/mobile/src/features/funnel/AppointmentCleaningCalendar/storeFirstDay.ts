import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import type { RootState } from '@/data/store/store';

/** Stores the chosen day. If the day has changed, clears the chosen hours: they may not be available on the new day. */
export const storeFirstDay =
  (firstDay: DateTime): Thunk<void, RootState> =>
  (dispatch, getState) => {
    const { primary } = getState().basket.appointment;
    if (primary && !primary.isSame(firstDay, 'day')) dispatch(actions.basket.resetAppointments());
    dispatch(actions.basket.setAppointmentDate(firstDay));
  };
