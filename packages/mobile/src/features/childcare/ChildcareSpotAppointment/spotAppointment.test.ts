import { formatStandardTime } from '@tolvik/common/dates/formatTime';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { checkSpotAppointment, getTimeChoices } from './spotAppointment';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

const day = localDateTime('2027-03-05');
const createCare = (time: 'day' | 'night', minimum = '2027-03-02T09:00:00') => ({
  isNightCare: time === 'night',
  minimumAppointment: localDateTime(minimum),
});

it.each([
  ['day', '10:00', '12:00', 120],
  ['day', '07:00', '23:59', 1019],
  ['night', '22:00', '00:00', 120],
  ['night', '23:00', '01:00', 120],
] as const)('accepts care by %s from %s to %s', (care, startTime, endTime, duration) => {
  const { startError, endError, appointment } = checkSpotAppointment(
    { day, startTime, endTime },
    createCare(care),
  );
  expect([startError, endError]).toEqual([undefined, undefined]);
  expect(appointment?.duration).toBe(duration);
  expect(appointment?.start.format('D HH:mm')).toBe(`5 ${startTime}`);
});

const TOO_SHORT = 'The childcare must last minimum 2h ';

it.each([
  ['day', '10:00', '11:45', undefined, TOO_SHORT],
  ['day', '10:00', '10:00', undefined, TOO_SHORT],
  ['day', '10:00', '09:00', undefined, 'The end time must be after 10:00'],
  ['day', '10:00', null, undefined, 'The end time is mandatory '],
  ['day', null, '12:00', 'The start time is mandatory ', undefined],
  ['night', '23:15', '01:00', undefined, TOO_SHORT],
  ['night', '00:30', '01:00', 'The start time must be after 18:30', undefined],
  ['night', '20:00', '01:15', undefined, 'The end time must be before 01:00'],
] as const)('refuses care by %s from %s to %s', (care, startTime, endTime, startError, endError) => {
  expect(checkSpotAppointment({ day, startTime, endTime }, createCare(care))).toEqual({
    startError,
    endError,
    appointment: undefined,
  });
});

it('offers the remaining times of the first day in steps of 15 minutes', () => {
  const care = createCare('day', '2027-03-05T14:10:00');
  const { start, end } = getTimeChoices({ day, startTime: '15:00', endTime: null }, care);
  expect([start[0], start.at(-1), end[0]]).toEqual(['14:15', '23:59', '15:00']);
  expect(checkSpotAppointment({ day, startTime: '09:00', endTime: '16:00' }, care).startError).toBe(
    'The start time must be after 14:10',
  );
  expect(
    getTimeChoices({ day, startTime: null, endTime: null }, createCare('night')).start.slice(-2),
  ).toEqual(['00:45', formatStandardTime(localDateTime('2027-03-06T01:00:00'))]);
});
