import { setCurrentCountry } from '../country';
import { localDateTime } from '../dates/localDateTime';
import type { ProAccount } from '../pros/types';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { isProAvailable } from './availability';
import { getNearProsForSelectedDay, initializeMarkedSlots } from './markedSlots';

const TUESDAY = localDateTime('2026-07-07T00:00:00');
const SUNDAY = localDateTime('2026-07-05T00:00:00');
const openSlots = ['09:00', '09:30', '10:00', '10:30', '11:00', '11:30', '12:00'];

const shift = (from: number, to: number) => ({
  weekday: 2,
  start: { hour: from, minute: 0 },
  end: { hour: to, minute: 0 },
});

/** Works on Tuesdays from 09:00 to 12:00. */
const anna: ProAccount = {
  id: 1,
  public_id: 'anna',
  first_name: 'Anna',
  gender: 'woman',
  opening_hours: [shift(9, 12)],
};

const busy = (begin: string, end: string, near?: { begin: string; end: string }) => {
  const onTuesday = (time: string) => (time.includes('-') ? time : `2026-07-07 ${time}:00`);
  return {
    begin: onTuesday(begin),
    end: onTuesday(end),
    near: near && { begin: onTuesday(near.begin), end: onTuesday(near.end) },
  };
};

const mark = (options: Partial<Parameters<typeof initializeMarkedSlots>[0]>) =>
  initializeMarkedSlots({
    openSlots,
    selectedDate: TUESDAY,
    wantedPros: [anna],
    holidays: [],
    areAllWantedProChoicesExclusive: true,
    universe: { reference: 'massage' },
    basketDuration: 60,
    ...options,
  });

const getSlotsWith = (field: 'pros' | 'nearPros', options: Parameters<typeof mark>[0]) =>
  Object.entries(mark(options))
    .filter(([, slot]) => slot[field].length > 0)
    .map(([time]) => time);

const ALL_STARTS = ['09:00', '09:30', '10:00', '10:30', '11:00'];

it.each<[string, Partial<ProAccount>, number, string[]]>([
  ['a free day', {}, 60, ALL_STARTS],
  ['a session of 45 minutes', {}, 45, ALL_STARTS],
  ['a break in the morning', { opening_hours: [shift(9, 10), shift(11, 12)] }, 60, ['09:00', '11:00']],
  ['a busy half hour', { unavailabilities: [busy('10:10', '10:40')] }, 60, ['09:00', '11:00']],
  [
    'a busy half hour and a short session',
    { unavailabilities: [busy('10:10', '10:40')] },
    0,
    ['09:00', '09:30', '11:00', '11:30'],
  ],
  ['a single free slot', { unavailabilities: [busy('09:00', '11:30')] }, 30, ['11:30']],
  [
    'a busy period that began the day before',
    { unavailabilities: [busy('2026-07-06T20:00:00+02:00', '10:00')] },
    60,
    ['10:00', '10:30', '11:00'],
  ],
  ['busy periods on other days', { unavailabilities: [busy('2026-07-08', '2026-07-09')] }, 60, ALL_STARTS],
  ['a day off', { absences: [{ off_from: '2026-07-06', off_until: '2026-07-07' }] }, 60, []],
  ['availability from today', { next_available_day: '2026-07-07' }, 60, ALL_STARTS],
  ['availability from tomorrow', { next_available_day: '2026-07-08' }, 60, []],
  ['no opening hours on Tuesdays', { opening_hours: [] }, 60, []],
])('finds the possible start times with %s', (_, calendar, basketDuration, starts) => {
  const pro = { ...anna, ...calendar };
  expect(getSlotsWith('pros', { wantedPros: [pro], basketDuration })).toEqual(starts);
  expect(isProAvailable({ openSlots, date: TUESDAY, pro, basketDuration })).toBe(starts.length > 0);
});

it('does not let a session overlap a closed slot', () => {
  const withoutTen = openSlots.filter((slot) => slot !== '10:00');
  expect(getSlotsWith('pros', { openSlots: withoutTen })).toEqual(['09:00', '10:30', '11:00']);
});

it.each<[string, Partial<ProAccount>, boolean, string[]]>([
  ['just before and after a customer nearby', {}, true, ['09:30', '11:00', '11:30']],
  ['all day if the pro is always nearby', { near_user: true }, true, ['09:00', '09:30', '11:00', '11:30']],
  ['never if the customer also accepts other pros', { near_user: true }, false, []],
])('marks a pro as nearby: %s', (_, calendar, areAllWantedProChoicesExclusive, slots) => {
  const unavailabilities = [busy('10:00', '11:00', { begin: '09:15', end: '12:00' })];
  const options = {
    wantedPros: [{ ...anna, unavailabilities, ...calendar }],
    areAllWantedProChoicesExclusive,
    basketDuration: 30,
  };
  expect(getSlotsWith('nearPros', options)).toEqual(slots);
  const nearPros = getNearProsForSelectedDay(mark(options));
  expect(nearPros).toHaveLength(slots.length > 0 ? 1 : 0);
});

describe('surcharges', () => {
  const times = ['07:30', '08:00', '19:30', '20:00'];
  const getSurcharges = (options: Parameters<typeof mark>[0]) =>
    Object.values(mark({ openSlots: times, ...options })).map(({ surcharge }) => surcharge !== null);

  afterEach(() => setCurrentCountry('FR'));

  it.each<[string, Parameters<typeof mark>[0], boolean[]]>([
    ['an ordinary day', {}, [true, false, false, true]],
    ['a Sunday', { selectedDate: SUNDAY }, [true, true, true, true]],
    ['a holiday', { holidays: ['2026-07-07'] }, [true, true, true, true]],
  ])('shows which slots cost more on %s', (_, options, surcharged) => {
    expect(getSurcharges(options)).toEqual(surcharged);
  });

  it('has no Sunday surcharge in the United Kingdom', () => {
    setCurrentCountry('GB');
    const selectedDate = localDateTime('2026-07-05T00:00:00');
    expect(getSurcharges({ selectedDate })).toEqual([true, false, false, true]);
  });

  it('shows an hourly surcharge for cleaning, and a fixed one for other universes', () => {
    setCurrentCountry('GB');
    setI18nConfig({ translations: mobile, locale: 'en' });
    const getText = (reference: 'cleaning' | 'massage') =>
      mark({ openSlots: times, universe: { reference } })['07:30']?.surcharge;
    expect(getText('cleaning')).toBe('+£5/h');
    expect(getText('massage')).toBe('+£10');
  });
});
