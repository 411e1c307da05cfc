import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { getPrestationsScreenTitle } from './getPrestationsScreenTitle';

it('numbers the persons who book the same kind of service', () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  const basketContent = ['woman', 'man', 'woman'].map((reference) => ({ reference, prestations: [] }));
  const titles = basketContent.map(({ reference }, currentCategoryIndex) =>
    getPrestationsScreenTitle({
      basketContent,
      currentCategoryIndex,
      universeCategory: { reference, title: reference.toUpperCase(), funnel_title: '', subcategories: [] },
    }),
  );
  expect(titles).toEqual([
    'Your woman services for the 1st person',
    'Your man services',
    'Your woman services for the 2nd person',
  ]);
});
