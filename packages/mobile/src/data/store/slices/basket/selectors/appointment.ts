import { createSelector } from '@reduxjs/toolkit';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { getClosedTimes } from '@tolvik/common/slots/closedTimes';
import { isStateCacheExpired } from '../../../conventions/isStateCacheExpired';
import type { WithBasket } from '../reducer';
import { getPreviousBookingAppointment } from './bookings';
import { getBasketMode } from './fields';
import { getCurrentUniverse, getMinimumAppointment } from './universe';

export const getAppointment = ({ basket }: WithBasket) => basket.appointment;
export const getClosedTimeSlots = ({ basket }: WithBasket) => basket.closedTimeSlots.all;

/** False if they have never been fetched. */
export const areTimeSlotsOutdated = ({ basket }: WithBasket) => {
  const { fetchedAt } = basket.closedTimeSlots;
  return fetchedAt !== null && isStateCacheExpired({ fetchedAt });
};

/** Empty during modifications: times that are already booked stay valid. */
export const getClosedTimesInBasket = createSelector(
  [getBasketMode, getCurrentUniverse, getAppointment, getMinimumAppointment, getClosedTimeSlots],
  (mode, universe, appointment, minimumAppointment, closedTimeSlots) =>
    mode === 'creation' && universe
      ? getClosedTimes(appointment, {
          business_hours: universe.business_hours,
          minimumAppointment,
          closedTimeSlots,
        })
      : [],
);

const listTimes = (selection: AppointmentSelection | null) =>
  [selection?.primary, ...(selection?.secondary ?? [])].filter((time) => !!time);

/** Always the same array, so that a tap on an hour does not compute all hours again. */
const NO_TIMES: DateTime[] = [];

/**
 * The times that are offered even if they are closed: those selected during a modification. For cleanings, also the
 * times of the original booking, so that the customer can select them again.
 */
export const getTimesToKeep = createSelector(
  [getBasketMode, getAppointment, getPreviousBookingAppointment],
  (mode, appointment, previousAppointment) => {
    if (mode === 'creation') return NO_TIMES;
    return [...listTimes(appointment), ...listTimes(mode === 'modification' ? previousAppointment : null)];
  },
);
