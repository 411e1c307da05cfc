import { formatMinuteOfDay, MINUTES_IN_DAY, parseMinuteOfDay } from '../dates/clockMinutes';
import { WEEK_DAYS, type WeekDay } from '../dates/weekDays';
import { translate } from '../texts/translate';
import { validateTime } from '../validators/checks';
import { RECURRING_SCHEDULE_MIN_DURATION } from './references';
import type { EditedSchedule, ScheduleForm } from './scheduleForm';

const t = translate('appointment.schedules');

/** Empty if the form is valid. */
type ScheduleErrors = { [Day in `${WeekDay}_errors`]?: string[] } & {
  /** No day has a time slot. */
  schedules?: true;
};

/** In minutes since midnight. */
type Range = { start: number; end: number };

const STEP = 5;

type TimeName = 'starts_at' | 'ends_at';
type TimeField = { name: TimeName; other: TimeName; isOtherEmpty: boolean };

const findTimeError = (time: string | null, { name, other, isOtherEmpty }: TimeField) => {
  if (!time) return [];
  if (!validateTime(time)) return [t(`.errors.${name}.invalid`, { value: time })];
  if (isOtherEmpty) return [t(`.errors.${other}.required`)];
  return parseMinuteOfDay(time) % STEP === 0 ? [] : [t('.errors.round')];
};

const getDay = (minute: number) => Math.floor(minute / MINUTES_IN_DAY);

const formatTimes = ({ start, end }: Range) => ({
  start: formatMinuteOfDay(start),
  end: formatMinuteOfDay(end),
});

const findRangeError = (range: Range) => {
  const { start, end } = range;
  if (getDay(start) !== getDay(end)) return t('.errors.ends_at.too_late');
  if (start >= end) return t('.errors.range.incorrect', formatTimes(range));
  if (end - start < RECURRING_SCHEDULE_MIN_DURATION * 60) return t('.errors.range.too_short');
};

/** Time slots that only touch count as overlapping: they should be a single one. */
const overlaps = (range: Range) => (other: Range) => range.start <= other.end && range.end >= other.start;

const findDayErrors = (schedules: EditedSchedule[]) => {
  const accepted: Range[] = [];
  return schedules.flatMap(({ starts_at, ends_at }) => {
    const timeErrors = [
      ...findTimeError(starts_at, { name: 'starts_at', other: 'ends_at', isOtherEmpty: !ends_at }),
      ...findTimeError(ends_at, { name: 'ends_at', other: 'starts_at', isOtherEmpty: !starts_at }),
    ];
    if (!starts_at || !ends_at || !validateTime(starts_at) || !validateTime(ends_at)) return timeErrors;

    const range = { start: parseMinuteOfDay(starts_at), end: parseMinuteOfDay(ends_at) };
    const rangeError = findRangeError(range);
    if (rangeError) return [...timeErrors, rangeError];
    const overlapErrors = accepted
      .filter(overlaps(range))
      .map(() => t('.errors.range.overlap', formatTimes(range)));
    accepted.push(range);
    return [...timeErrors, ...overlapErrors];
  });
};

/** The error messages for the weekly time slots, by day. */
export const validateSchedules = (form: Partial<ScheduleForm>): ScheduleErrors => {
  const days = WEEK_DAYS.map(({ name }) => ({ name, schedules: form[name] ?? [] }));
  const errors: ScheduleErrors = {};
  for (const { name, schedules } of days) {
    const dayErrors = findDayErrors(schedules);
    if (dayErrors.length > 0) errors[`${name}_errors`] = dayErrors;
  }
  if (days.every(({ schedules }) => schedules.length === 0)) errors.schedules = true;
  return errors;
};
