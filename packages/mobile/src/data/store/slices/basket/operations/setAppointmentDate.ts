import { getMax } from '@tolvik/common/dates/compare';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import type { Operation } from '../../../conventions/actions';
import { setBasketAttributeValue } from '../actions';
import { getMinimumAppointment, type WithCatalogue } from '../selectors/universe';
import { fetchTimeSlots } from './fetchTimeSlots';

const DAYS_WITH_CLOSED_SLOTS = 4;

/** Pros fill their first days first: only for these is it worth asking which hours are gone. */
const mayHaveClosedSlots = (day: DateTime, minimumAppointment: DateTime) => {
  const inTwoDays = localDateTime().startOf('day').add(2, 'day');
  const daysAhead = day.diff(getMax(minimumAppointment.startOf('day'), inTwoDays), 'day');
  return daysAhead >= 0 && daysAhead < DAYS_WITH_CLOSED_SLOTS;
};

/** The customer looks at the hours of a day. */
export const setAppointmentDate =
  (date: DateTime): Operation<void, WithCatalogue> =>
  (dispatch, getState) => {
    const day = date.startOf('day');
    dispatch(setBasketAttributeValue('appointmentDate', day));
    if (mayHaveClosedSlots(day, getMinimumAppointment(getState()))) dispatch(fetchTimeSlots(day));
  };
