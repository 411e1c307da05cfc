import { UNIVERSES } from '../catalogue/references';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { getFormattedProJobDescription } from './jobDescription';
import { PRO_GENDER_CHOICES } from './references';

it.each(['fr', 'en'])('has a text for each universe, gender and form in "%s"', (locale) => {
  const notifier = jest.fn();
  setI18nConfig({ translations: mobile, locale, notifier });
  for (const universe of Object.values(UNIVERSES))
    for (const proGender of Object.values(PRO_GENDER_CHOICES))
      for (const isPluralized of [false, true])
        for (const withArticle of [false, true])
          getFormattedProJobDescription({ universe, proGender, isPluralized, withArticle });
  expect(notifier).not.toHaveBeenCalled();
});
