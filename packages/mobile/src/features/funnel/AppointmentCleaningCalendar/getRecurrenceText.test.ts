import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { getRecurrenceText } from './getRecurrenceText';

const monday = localDateTime('2026-07-06');
const tuesday = localDateTime('2026-07-07');

/** Writes struck-out text between tildes. */
const renderText = (locale: 'fr' | 'en', ...[sessions]: Parameters<typeof getRecurrenceText>) => {
  setI18nConfig({ translations: mobile, locale });
  setDateLocale();
  const { introduction, date, rhythm } = getRecurrenceText(sessions);
  const show = ({ previous, current }: typeof date) => (previous ? `~${previous}~ ${current}` : current);
  return [
    `${introduction}${show(date)}`,
    ...(rhythm ? [`${rhythm.lead} ${show(rhythm.weekday)}${rhythm.closing}`] : []),
  ].join(', ');
};

it.each([
  [0, 'Session le 6 juillet'],
  [1, 'Première session le 6 juillet, puis tous les lundis.'],
  [0.5, 'Première session le 6 juillet, puis un lundi sur deux.'],
  [0.25, 'Première session le 6 juillet, puis un lundi sur quatre.'],
  [2, 'Première session le 6 juillet'],
])('describes the following sessions for %s sessions per week', (weeklyRecurrence, text) => {
  expect(renderText('fr', { weeklyRecurrence, firstDay: monday })).toBe(text);
});

it.each([
  [1, 'First appointment on 6 July, then every Monday.'],
  [0.5, 'First appointment on 6 July, then every other Monday.'],
])('uses the singular in English, without a space before the full stop', (weeklyRecurrence, text) => {
  expect(renderText('en', { weeklyRecurrence, firstDay: monday })).toBe(text);
});

it('strikes out the previous day if it changes', () => {
  const moved = { weeklyRecurrence: 0.5, previousDay: monday.set({ hour: 9 }), firstDay: tuesday };
  expect(renderText('fr', moved)).toBe(
    'Prochaine session le ~6 juillet~ 7 juillet, puis un ~lundi~ mardi sur deux.',
  );
  expect(renderText('fr', { ...moved, firstDay: monday })).toBe(
    'Prochaine session le 6 juillet, puis un lundi sur deux.',
  );
});
