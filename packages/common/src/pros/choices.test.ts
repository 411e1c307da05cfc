import { areExclusive, switchChoices } from './choices';
import type { ProChoice, ProChoiceValue } from './types';

const choice = (value?: ProChoiceValue): ProChoice => ({
  id: 1,
  pro: { id: 1, public_id: 'p1', first_name: 'Anna', gender: 'woman' },
  source: 'previous_pro',
  value,
});

it.each<[boolean, (ProChoiceValue | undefined)[]]>([
  [true, ['only', 'except', undefined, 'only']],
  [false, ['only', 'if_possible']],
  [false, ['except', 'not_this_time']],
  [false, []],
])('accepts only the chosen pros: %s for %j', (expected, values) => {
  expect(areExclusive(values.map(choice))).toBe(expected);
});

it('changes only the choices with the given value', () => {
  const choices = [choice('only'), choice('except')];
  const switched = switchChoices(choices, 'only', 'if_possible');
  expect(switched.map(({ value }) => value)).toEqual(['if_possible', 'except']);
  expect(switched[1]).toBe(choices[1]);
});
