import { setCurrentCountry } from '../country';
import { dateTimeFromParts, localDateTime, parseDateTime, setDateTimeLocale } from './localDateTime';

afterEach(() => setCurrentCountry('FR'));

it('parses a string without an offset in the time zone of the country, not of the device', () => {
  expect(localDateTime('2026-07-01 09:00:00').valueOf()).toBe(Date.UTC(2026, 6, 1, 7));
  setCurrentCountry('GB');
  expect(localDateTime('2026-07-01 09:00:00').valueOf()).toBe(Date.UTC(2026, 6, 1, 8));
});

it('keeps the wall-clock time when a day is added across a daylight saving change', () => {
  const beforeTheChange = dateTimeFromParts({ year: 2026, month: 2, date: 28, hour: 9 });
  expect(beforeTheChange.add(1, 'day').toISOString()).toBe('2026-03-29T09:00:00.000+02:00');
});

it('keeps the time zone in which a date was created', () => {
  const inParis = localDateTime('2026-07-01T09:00:00');
  setCurrentCountry('GB');
  expect(inParis.format('HH:mm')).toBe('09:00');
});

it('rejects a string that does not match the pattern', () => {
  expect(parseDateTime('9:30', 'HH:mm').isValid()).toBe(false);
  expect(parseDateTime('09:30', 'HH:mm').isValid()).toBe(true);
});

it('formats relative dates in the current language, not in the language at their creation', () => {
  setDateTimeLocale('en-gb');
  const review = localDateTime().subtract(3, 'day');
  expect(review.fromNow()).toBe('3 days ago');
  setDateTimeLocale('fr');
  expect(review.fromNow()).toBe('il y a 3 jours');
});
