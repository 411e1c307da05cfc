import type { Universe } from '../catalogue/types';
import { isCountryGB } from '../country';
import { formatStandardDate } from '../dates/formatDate';
import { formatStandardTime } from '../dates/formatTime';
import type { DateTime } from '../dates/localDateTime';
import { memoizeByObject } from '../memoizeByObject';
import { EARLY_SURCHARGE_END_TIME, LATE_SURCHARGE_START_TIME } from '../slots/appointmentConstants';
import type { DailySurchargeReason, HourlySurchargeReason, SurchargeReason } from './types';

/** Per hour, for cleaning and childcare. */
export const HOURLY_SURCHARGE = 500;

/** Per appointment, for the other universes. */
export const PRESTATIONS_BASED_SURCHARGE = 1000;
export const MEMBERSHIP_PRESTATIONS_BASED_SURCHARGE = 750;

type Appointment = DateTime | null | undefined;
type Holidays = Universe['holidays'];

const NO_HOLIDAYS: string[] = [];

const SUNDAY = 0;
const getHolidayDays = memoizeByObject(
  (holidays: string[]) => new Set(holidays.map((holiday) => formatStandardDate(holiday))),
);

/** `time` is the start of the appointment as "HH:mm". */
export const getTimeSurchargeReason = (time: string): HourlySurchargeReason | undefined => {
  if (time < EARLY_SURCHARGE_END_TIME) return 'before_8am';
  if (time >= LATE_SURCHARGE_START_TIME) return 'after_8pm';
  return undefined;
};

const getHourlyAppointmentSurchargeReason = (appointment: Appointment) =>
  appointment ? getTimeSurchargeReason(formatStandardTime(appointment)) : undefined;

export const getDailyAppointmentSurchargeReason = (
  appointment: Appointment,
  holidays: Holidays,
): DailySurchargeReason | undefined => {
  if (!appointment) return undefined;
  if (appointment.day() === SUNDAY && !isCountryGB()) return 'sunday';
  return getHolidayDays(holidays ?? NO_HOLIDAYS).has(formatStandardDate(appointment)) ? 'holiday' : undefined;
};

/** An appointment has only one surcharge, even if there are several reasons for one. */
export const getAppointmentSurchargeReason = (
  appointment: Appointment,
  holidays: Holidays,
): SurchargeReason | undefined =>
  getHourlyAppointmentSurchargeReason(appointment) ??
  getDailyAppointmentSurchargeReason(appointment, holidays);

export const isAppointmentDailySurcharged = (appointment: Appointment, holidays: Holidays) =>
  getDailyAppointmentSurchargeReason(appointment, holidays) !== undefined;
