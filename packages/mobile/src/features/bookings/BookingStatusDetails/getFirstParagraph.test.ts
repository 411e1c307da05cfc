/*
 * Checks the wording of the first paragraph against the English texts, for different choices of
 * pros. The rows cover a pro who is only excluded, several exclusive pros, a single one, and a mix
 * of exclusive and preferred.
 */
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { BookingProChoice, ProAccount, ProChoiceValue } from '@tolvik/common/pros/types';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { getFirstParagraph } from './getFirstParagraph';

/**
 * The cast allows a choice with just the fields that these cases set.
 */
const proChoice = (first_name: string, gender: ProAccount['gender'], choice: ProChoiceValue) =>
  ({ choice, pro: { first_name, gender } }) as BookingProChoice;

// The expected patterns are English, so the translations must be set before the first case runs.
beforeAll(() => setI18nConfig({ translations: mobile, locale: 'en' }));

// Two women give "they" and one gives "she", which covers both the count and the gender. In the
// last row, Bob's `if_possible` is enough to promise another pro, although Anna is `only`.
it.each<[BookingProChoice[], title: RegExp, text: RegExp]>([
  [[proChoice('Zoe', 'woman', 'except')], /selecting your hairdresser/, /best pros/],
  [
    [proChoice('Anna', 'woman', 'only'), proChoice('Mei', 'woman', 'only')],
    /contacting Anna and Mei/,
    /^If they are not available, you can ask/,
  ],
  [[proChoice('Anna', 'woman', 'only')], /contacting Anna/, /^If she is not available, you can ask/],
  [
    [proChoice('Anna', 'woman', 'only'), proChoice('Bob', 'man', 'if_possible')],
    /contacting Anna and Bob/,
    /we will select another pro/,
  ],
])(
  'names the requested pros, and explains what happens if they are not available',
  (pro_choices, title, text) => {
    const paragraph = getFirstParagraph({ ...haircutPotential, pro_choices });
    expect(paragraph.title).toMatch(title);
    expect(paragraph.text).toMatch(text);
  },
);
