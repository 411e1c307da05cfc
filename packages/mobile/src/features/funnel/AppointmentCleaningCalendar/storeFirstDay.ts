import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { actions } from '@/data/store/actions';
import type { Operation } from '@/data/store/conventions/actions';
import type { RootState } from '@/data/store/store';

/** The hours chosen for another day say nothing about this one. */
export const storeFirstDay =
  (firstDay: DateTime): Operation<void, RootState> =>
  (dispatch, getState) => {
    const { appointmentDate, appointment } = getState().basket;
    const isAnotherDay = (day: DateTime | null) => day !== null && !day.isSame(firstDay, 'day');
    if (isAnotherDay(appointmentDate) || isAnotherDay(appointment.primary)) {
      dispatch(actions.basket.resetAppointments());
    }
    dispatch(actions.basket.setAppointmentDate(firstDay));
  };
