import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import { renderActivities, renderChildren } from './basketTexts';

it('lists the activities with the custom one last, and formats the number of children', () => {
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
