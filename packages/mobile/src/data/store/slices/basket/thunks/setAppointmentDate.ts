import { getMax } from '@tolvik/common/dates/compare';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import type { Thunk } from '../../../conventions/actions';
import { setBasketAttributeValue } from '../actions';
import { areTimeSlotsOutdated } from '../selectors/appointment';
import { getMinimumAppointment, type WithCatalogue } from '../selectors/universe';
import { fetchTimeSlots } from './fetchTimeSlots';

const DAYS_WITH_CLOSED_SLOTS = 4;

/**
 * Only the first days can have closed slots, because customers book them first. For later days, no request is needed.
 */
const mayHaveClosedSlots = (day: DateTime, minimumAppointment: DateTime) => {
  const inTwoDays = localDateTime().startOf('day').add(2, 'day');
  const daysAhead = day.diff(getMax(minimumAppointment.startOf('day'), inTwoDays), 'day');
  return daysAhead >= 0 && daysAhead < DAYS_WITH_CLOSED_SLOTS;
};

/** Selects the day whose hours are shown. */
export const setAppointmentDate =
  (date: DateTime): Thunk<void, WithCatalogue> =>
  (dispatch, getState) => {
    const day = date.startOf('day');
    dispatch(setBasketAttributeValue('appointmentDate', day));
    const state = getState();
    if (areTimeSlotsOutdated(state) || mayHaveClosedSlots(day, getMinimumAppointment(state))) {
      dispatch(fetchTimeSlots(day));
    }
  };
