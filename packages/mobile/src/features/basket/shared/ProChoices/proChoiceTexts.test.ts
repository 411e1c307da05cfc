import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { getBasketText, getBasketTitle, type WantedPro } from './proChoiceTexts';

const want = (value: 'only' | 'if_possible', ...names: string[]): WantedPro[] =>
  names.map((first_name) => ({ value, pro: { first_name } }));

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

it.each([
  [want('only', 'Anna'), 'Only with Anna', 'If Anna is not available, we will get back to you.'],
  [
    want('only', 'Anna', 'Bob'),
    '2 pros selected',
    'Anna or Bob. If they are not available, we will get back to you.',
  ],
  [want('if_possible', 'Anna', 'Bob', 'Carl'), '3 pros selected', 'Anna, Bob or Carl if possible'],
  [[...want('only', 'Anna'), ...want('if_possible', 'Bob')], '2 pros selected', 'Anna or Bob if possible'],
])('names the wanted pros, and explains what happens if they are not available', (choices, title, text) => {
  expect([getBasketTitle(choices), getBasketText(choices)]).toEqual([title, text]);
});
