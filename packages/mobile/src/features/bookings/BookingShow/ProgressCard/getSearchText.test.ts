/*
 * Checks the English sentences of `getSearchText` for different pro choices, recurrences and
 * universes. The table compares complete texts, so it also pins the date format and the
 * punctuation. The last test matches only the part that tells the cases apart.
 */
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import type { BookingProChoice, ProChoiceValue } from '@tolvik/common/pros/types';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { getSearchText } from './getSearchText';

/**
 * Fills in only the fields that these texts need. The cast lets the incomplete object pass as a
 * full choice.
 */
const proChoice = (first_name: string, choice: ProChoiceValue) =>
  ({ choice, pro: { first_name } }) as BookingProChoice;

/**
 * The change is spread last, so a test can override any field of the fixture as well as the fixed
 * end of the search.
 */
const potential = (change: Partial<PotentialRecord>): PotentialRecord => ({
  ...haircutPotential,
  no_pro_time: '2026-06-20 21:00:00',
  ...change,
});

// The function is called without the app around it, so the texts and the date locale are set up
// here first.
beforeAll(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  setDateLocale();
});

// An `except` choice names a pro who isn't wanted, so the first row counts zero pros and gets the
// general sentence. `only` and `if_possible` both count, which gives three names in the last row.
it.each<[string, Partial<PotentialRecord>, string]>([
  [
    'for any pro',
    { pro_choices: [proChoice('Zoe', 'except')] },
    'We are selecting your hairdresser. Your session will be confirmed by Sat 20 Jun at 21:00',
  ],
  [
    'for one pro',
    { pro_choices: [proChoice('Anna', 'only')] },
    'We are checking Anna availabilities. Your session will be confirmed by Sat 20 Jun at 21:00.',
  ],
  [
    'for several pros and several sessions',
    {
      universe: 'cleaning',
      weekly_recurrence: 1,
      pro_choices: [
        proChoice('Anna', 'only'),
        proChoice('Bob', 'if_possible'),
        proChoice('Carl', 'if_possible'),
      ],
    },
    'We are checking the availabilities of Anna, Bob and Carl. Your sessions will be confirmed by Sat 20 Jun at 21:00.',
  ],
])('describes the search %s', (_, change, text) => {
  expect(getSearchText(potential(change))).toBe(text);
});

it('promises several nannies instead of a date', () => {
  const care = potential({ universe: 'childcare', prestations: [['recurring_childcare']] });
  expect(getSearchText(care)).toMatch(/up to three nannies/);
  // Null choices read like an empty list, so a cleaning without them gets the general sentence.
  expect(getSearchText({ ...cleaningOrder, pro_choices: null })).toMatch(/selecting your cleaner/);
});
