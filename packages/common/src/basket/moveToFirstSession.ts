import { getRecurrenceOrders } from '../bookings/recurrence';
import type { Booking } from '../bookings/types';
import { formateDateForAPI } from '../dates/formatDate';
import { localDateTime } from '../dates/localDateTime';

const startOfDay = (date: string) => localDateTime(date).startOf('day');

/** A change of all sessions starts with the first one: moves the appointment to that day and keeps its time. */
export const moveToFirstSession = (booking: Booking): Booking => {
  const firstAppointment = getRecurrenceOrders(booking)[0]?.appointment;
  if (!firstAppointment || !booking.appointment) return booking;
  const days = startOfDay(firstAppointment).diff(startOfDay(booking.appointment), 'day');
  const move = (date: string) => formateDateForAPI(localDateTime(date).add(days, 'day'));
  return {
    ...booking,
    appointment: move(booking.appointment),
    other_disponibilities: booking.other_disponibilities?.map(move),
  };
};
