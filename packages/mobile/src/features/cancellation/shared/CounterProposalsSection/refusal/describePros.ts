/*
 * Collects the gender, the job names and the formatted deadline that texts about a request need.
 * The gender is the default of the universe, and both job names use it, so they agree with each
 * other.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';

/** How texts speak of the pros who may still take the request, and until when they may. */
export const describePros = (booking: Booking) => {
  const { universe } = booking;
  const proGender = getDefaultGenderByUniverse(universe);
  // An order has no such deadline. For it, and for a request without one, noProTime ends up as an
  // empty string.
  const noProTime = isOrder(booking) ? undefined : booking.no_pro_time;
  return {
    gender: proGender,
    proJob: getFormattedProJobDescription({ universe, proGender }),
    proJobs: getFormattedProJobDescription({ universe, proGender, isPluralized: true }),
    noProTime: noProTime ? formatDate(noProTime, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_AT_TIME_SHORT) : '',
  };
};
