import { render, screen } from '@testing-library/react-native';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { RecurrenceText } from './RecurrenceText';

it.each([
  ['fr', 'Prochaine session le 7 juillet au lieu du 6 juillet', 'puis un mardi sur deux.'],
  ['en', 'Next session on 7 July instead of 6 July', 'then every other Tuesday.'],
])('tells screen readers which day is valid: %s', async (locale, ...labels) => {
  setI18nConfig({ translations: mobile, locale });
  setDateLocale();
  await render(
    <RecurrenceText
      weeklyRecurrence={0.5}
      previousDay={localDateTime('2026-07-06')}
      firstDay={localDateTime('2026-07-07')}
      isModification
      shouldUpdateAllOccurrences
    />,
  );
  for (const label of labels) expect(screen.getByLabelText(label)).toBeVisible();
});
