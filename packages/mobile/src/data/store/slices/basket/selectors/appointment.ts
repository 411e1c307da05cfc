import { createSelector } from '@reduxjs/toolkit';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import { getClosedTimes } from '@tolvik/common/slots/closedTimes';
import type { WithBasket } from '../reducer';
import { getPreviousBookingAppointment } from './bookings';
import { getBasketMode } from './fields';
import { getCurrentUniverse, getMinimumAppointment } from './universe';

export const getAppointment = ({ basket }: WithBasket) => basket.appointment;
export const getClosedTimeSlots = ({ basket }: WithBasket) => basket.closedTimeSlots.all;

/** What is booked already keeps its times, open or not. */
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

/**
 * Times that are offered open or not: those chosen for a booking that is being changed. A cleaning also keeps the
 * times it has, which are taken by nobody else: whoever gives one up can come back to it.
 */
export const getTimesToKeep = createSelector(
  [getBasketMode, getAppointment, getPreviousBookingAppointment],
  (mode, appointment, previousAppointment) => {
    if (mode === 'creation') return [];
    return [...listTimes(appointment), ...listTimes(mode === 'modification' ? previousAppointment : null)];
  },
);
