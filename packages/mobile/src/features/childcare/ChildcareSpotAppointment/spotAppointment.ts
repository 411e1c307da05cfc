import { getDefaultSpotTimeRange, getMinStartTime } from '@tolvik/common/childcare/defaultTimes';
import { getEndDateForSpotChildcare } from '@tolvik/common/childcare/endDate';
import { SPOT_SCHEDULE_MIN_DURATION } from '@tolvik/common/childcare/references';
import { getMax } from '@tolvik/common/dates/compare';
import { getStandardTimeFormat, setTime } from '@tolvik/common/dates/formatTime';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { getChildcareSchedulesBetween } from '@tolvik/common/slots/slotGrid';
import {
  afterThanOrEqual,
  beforeThanOrEqual,
  compose,
  greaterThanOrEqual,
  required,
  timeValidator,
} from '@tolvik/common/validators/validators';

/** The times are "HH:mm". */
type SpotChoice = { day: DateTime; startTime: string | null; endTime: string | null };

type TimeField = Parameters<typeof timeValidator>[0];

type Care = { isNightCare: boolean; minimumAppointment: DateTime };

const getTimeError = (field: TimeField, time: string | null) =>
  compose(required(field), timeValidator(field))(time);

const getRangeError = (field: TimeField, date: DateTime, lower: DateTime, upper?: DateTime) =>
  compose(
    afterThanOrEqual(field, lower, getStandardTimeFormat),
    upper && beforeThanOrEqual(field, upper, getStandardTimeFormat),
  )(date);

/** The earliest and the latest time for childcare on a day. */
const getBounds = (day: DateTime, { isNightCare, minimumAppointment }: Care) => {
  const { start, end } = getDefaultSpotTimeRange(isNightCare);
  return {
    earliest: getMinStartTime(setTime(day, start), minimumAppointment),
    latest: getEndDateForSpotChildcare(day, end, isNightCare),
  };
};

/** The start and end times to choose from. */
export const getTimeChoices = ({ day, startTime }: SpotChoice, care: Care) => {
  const { earliest, latest } = getBounds(day, care);
  const start = startTime ? setTime(day, startTime) : undefined;
  return {
    start: getChildcareSchedulesBetween(earliest, latest),
    end: getChildcareSchedulesBetween(getMax(start, earliest), latest),
  };
};

/** Returns the first error of each time, or the appointment if both times are valid. */
export const checkSpotAppointment = ({ day, startTime, endTime }: SpotChoice, care: Care) => {
  const { earliest, latest } = getBounds(day, care);
  const start = setTime(day, startTime ?? '');
  const startError =
    getTimeError('start_time', startTime) ?? getRangeError('start_time', start, earliest, latest);

  const end = getEndDateForSpotChildcare(day, endTime ?? '', care.isNightCare);
  const earliestEnd = startError ? earliest : getMax(start, earliest);
  const endError =
    getTimeError('end_time', endTime) ??
    getRangeError('end_time', end, earliestEnd, care.isNightCare ? latest : undefined) ??
    (startError
      ? undefined
      : greaterThanOrEqual('end_time', SPOT_SCHEDULE_MIN_DURATION)(end.diff(start, 'hour')));

  return {
    startError,
    endError,
    appointment: startError || endError ? undefined : { start, duration: end.diff(start, 'minute') },
  };
};
