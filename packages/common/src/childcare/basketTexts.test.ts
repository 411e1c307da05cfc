import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { renderActivities, renderChildren } from './basketTexts';

it('writes what the family asks for, its own wish last', () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  const activities = [
    { kind: 'other', title: 'Other', comment: 'Chess' },
    { kind: 'bath', title: 'Bath' },
    { kind: 'meal', title: 'Meal' },
  ];
  expect(renderActivities(activities)).toBe('Bath + Meal + Other: Chess');
  expect(renderChildren(2)).toBe('for two children ');
  expect(renderChildren(0)).toBe('');
});
