import { localDateTime } from '@tolvik/common/dates/localDateTime';
import type { Thunk } from '../../../conventions/actions';
import type { WithBasket } from '../reducer';
import { fetchTimeSlots } from './fetchTimeSlots';

/** Fetches the time slots again when they may have changed: those of the chosen day, or of the next days. */
export const refetchTimeSlots = (): Thunk<Promise<unknown>, WithBasket> => (dispatch, getState) => {
  const { appointmentDate } = getState().basket;
  const date = appointmentDate?.isAfter(localDateTime(), 'day') ? appointmentDate : undefined;
  return dispatch(fetchTimeSlots(date));
};
