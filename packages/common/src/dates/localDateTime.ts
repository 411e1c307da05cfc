import moment from 'moment-timezone/moment-timezone';
import 'moment/locale/en-gb';
import 'moment/locale/fr';
import { getCurrentTimezone } from '../country';
import { ZONES } from './zones';

moment.tz.load(ZONES);

export type DateTimeUnit =
  'year' | 'month' | 'week' | 'isoWeek' | 'day' | 'hour' | 'minute' | 'second' | 'millisecond';

type DateTimeParts = {
  year?: number;
  /** Counted from 0. */
  month?: number;
  date?: number;
  hour?: number;
  minute?: number;
  second?: number;
  millisecond?: number;
};

export type DateTimeInput = DateTime | Date | string | number;

export const ISO_8601_WITH_OFFSET = 'YYYY-MM-DDTHH:mm:ssZ';

/**
 * An immutable date and time in a time zone: every operation returns a new value.
 * Moment mutates its objects, so they must not leave this file.
 */
export class DateTime {
  readonly #value: moment.Moment;

  constructor(value: moment.Moment) {
    this.#value = value;
  }

  add(amount: number, unit: DateTimeUnit) {
    return new DateTime(this.#value.clone().add(amount, unit as moment.unitOfTime.DurationConstructor));
  }

  subtract(amount: number, unit: DateTimeUnit) {
    return this.add(-amount, unit);
  }

  /** From `other` to this date, in whole units, or with decimals when `precise`. */
  diff(other: DateTimeInput, unit: DateTimeUnit = 'millisecond', precise = false) {
    return this.#value.diff(localDateTime(other).#value, unit as moment.unitOfTime.Diff, precise);
  }

  startOf(unit: DateTimeUnit) {
    return new DateTime(this.#value.clone().startOf(unit));
  }

  endOf(unit: DateTimeUnit) {
    return new DateTime(this.#value.clone().endOf(unit));
  }

  set(parts: DateTimeParts) {
    return new DateTime(this.#value.clone().set(parts));
  }

  isValid() {
    return this.#value.isValid();
  }

  isSame(other: DateTimeInput, unit?: DateTimeUnit) {
    return this.#value.isSame(localDateTime(other).#value, unit);
  }

  isBefore(other: DateTimeInput, unit?: DateTimeUnit) {
    return this.#value.isBefore(localDateTime(other).#value, unit);
  }

  isAfter(other: DateTimeInput, unit?: DateTimeUnit) {
    return this.#value.isAfter(localDateTime(other).#value, unit);
  }

  isSameOrBefore(other: DateTimeInput, unit?: DateTimeUnit) {
    return this.#value.isSameOrBefore(localDateTime(other).#value, unit);
  }

  isSameOrAfter(other: DateTimeInput, unit?: DateTimeUnit) {
    return this.#value.isSameOrAfter(localDateTime(other).#value, unit);
  }

  year() {
    return this.#value.year();
  }

  /** Counted from 0. */
  month() {
    return this.#value.month();
  }

  date() {
    return this.#value.date();
  }

  /** 0 is Sunday, 6 is Saturday. */
  day() {
    return this.#value.day();
  }

  /** 1 is Monday, 7 is Sunday. */
  isoWeekday() {
    return this.#value.isoWeekday();
  }

  hour() {
    return this.#value.hour();
  }

  minute() {
    return this.#value.minute();
  }

  format(pattern: string) {
    return this.#value.clone().locale(moment.locale()).format(pattern);
  }

  /** The time from now in words: "3 months ago". */
  fromNow() {
    return this.#value.clone().locale(moment.locale()).fromNow();
  }

  /** ISO 8601 with the offset of the date's time zone. */
  toISOString() {
    return this.#value.toISOString(true);
  }

  toJSON() {
    return this.toISOString();
  }

  toDate() {
    return this.#value.toDate();
  }

  valueOf() {
    return this.#value.valueOf();
  }
}

/**
 * A date in the time zone of the current country, not of the phone. Without an input: now.
 * A string without an offset is a local time of that country.
 */
export const localDateTime = (input?: DateTimeInput) => {
  if (input instanceof DateTime) return input;
  const zone = getCurrentTimezone();
  return new DateTime(
    typeof input === 'string'
      ? moment.tz(input, moment.ISO_8601, zone)
      : moment.tz(input ?? Date.now(), zone),
  );
};

/** A string that does not match the pattern exactly gives an invalid date, unless `strict` is false. */
export const parseDateTime = (text: string, pattern: string, strict = true) =>
  new DateTime(moment.tz(text, pattern, strict, getCurrentTimezone()));

export const dateTimeFromParts = (parts: DateTimeParts) =>
  new DateTime(moment.tz(parts, getCurrentTimezone()));

export const utcDateTime = (milliseconds: number) => new DateTime(moment.utc(milliseconds));

/** The language of month and weekday names. */
export const setDateTimeLocale = (locale: 'fr' | 'en-gb') => {
  moment.locale(locale);
};
