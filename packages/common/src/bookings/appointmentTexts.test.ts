import { localDateTime } from '../dates/localDateTime';
import { setDateLocale } from '../dates/setDateLocale';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { formatSecondaryAppointments, getAppointmentsSortedByDay } from './appointmentsByDay';
import {
  composeFormattedAppointmentRecurrence,
  formatPrimaryAppointment,
  formatPrimaryAppointmentCondensed,
  formatPrimaryAppointmentWithDuration,
} from './appointmentTexts';
import { getRecurrenceDescription } from './cleaningTexts';

const monday = localDateTime('2026-12-21T10:00:00');

beforeAll(() => {
  setI18nConfig({ translations: mobile, locale: 'fr' });
  setDateLocale();
});

it.each([
  [0, 'Lun. 21 déc. à 10h00', 'Lundi 21 décembre'],
  [1, '1ère session le lun. 21 déc. à 10h00, puis tous les lundis', 'Tous les lundis'],
  [0.5, '1ère session le lun. 21 déc. à 10h00, puis un lundi sur deux', 'Un lundi sur deux'],
  [0.25, '1ère session le lun. 21 déc. à 10h00, puis un lundi sur quatre', 'Un lundi sur quatre'],
  [2, '1ère session le lun. 21 déc. à 10h00, puis 2 fois par semaine', '2 fois par semaine'],
])('describes the first session and a recurrence of %s', (recurrence, appointment, description) => {
  expect(formatPrimaryAppointment(monday, recurrence)).toBe(appointment);
  expect(getRecurrenceDescription(monday, recurrence)).toBe(description);
});

it('takes the weekday and the time of a recurrence from its next session', () => {
  const wednesday = localDateTime('2026-12-23T09:00:00');
  const { formattedRecurrence, then } = composeFormattedAppointmentRecurrence(monday, 1, wednesday);
  expect(formattedRecurrence).toBe('chaque mercredi à 09h00');
  expect(then).toBe('puis chaque mercredi à 09h00');
});

it('has no text about next sessions without a recurrence or an appointment', () => {
  expect(composeFormattedAppointmentRecurrence(monday, 0).then).toBe('');
  expect(composeFormattedAppointmentRecurrence(null, 1).then).toBe('');
  expect(formatPrimaryAppointmentCondensed(undefined, 1)).toBe('-');
});

const unsorted = ['2026-12-22T09:30:00', '2026-12-21T11:00:00', '2026-12-21T10:00:00'];

it.each([
  [undefined, 'lun. 21 déc. à 10h00, 11h00 ou mar. 22 déc. à 09h30'],
  [0.5, 'les lundis à 10h00, 11h00 ou les mardis à 09h30'],
])('lists the other appointments by day, with the recurrence %s', (recurrence, text) => {
  expect(formatSecondaryAppointments(unsorted, recurrence)).toBe(text);
});

it('groups the chosen slots by day', () => {
  const [tuesday, late] = unsorted.map((date) => localDateTime(date));
  const days = getAppointmentsSortedByDay(tuesday, late && [late, monday]);
  expect(days.map(({ slots }) => slots.map(({ text, isPrimary }) => `${text} ${isPrimary}`))).toEqual([
    ['10:00 false', '11:00 false'],
    ['09:30 true'],
  ]);
});

it.each([
  ['21:00', 120, 'Lun. 21 déc. de 21:00 à 23:00'],
  ['23:00', 120, 'Lun. 21 déc. de 23:00 à 01:00 (mar.)'],
  ['23:00', 0, '-'],
])('shows the start and end of an appointment at %s of %s minutes', (time, minutes, text) => {
  const start = localDateTime(`2026-12-21T${time}:00`);
  expect(formatPrimaryAppointmentWithDuration(start, minutes)).toBe(text);
});
