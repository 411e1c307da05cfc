import type { BasketMode } from '@tolvik/common/bookings/basketModes';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { getNextStep, needsGoodConduct } from './nextStep';

const AT_HOME = 'at_home_coaching_60min';
const VISIO = 'remote_coaching_40min';
const persons = (...references: string[]) => references.map((reference) => ({ reference, prestations: [] }));

it.each<[string, UniverseReference, string[], BasketMode, boolean, string]>([
  ['massages', 'massage', ['massage_man'], 'creation', false, 'ask_gender'],
  ['massages that are changed', 'massage', ['massage_man'], 'modifyPrestations', false, 'ask_gender'],
  ['a haircut', 'haircut', ['woman', 'child'], 'creation', false, 'prestations'],
  ['a coach at home', 'sports_coaching', [AT_HOME], 'creation', true, 'prestations'],
  [
    'a coach at home where none comes',
    'sports_coaching',
    [AT_HOME, VISIO],
    'creation',
    false,
    'not_at_home_here',
  ],
  [
    'a coach at home who is booked already',
    'sports_coaching',
    [AT_HOME],
    'modifyPrestations',
    false,
    'prestations',
  ],
  [
    'coaches at home and by video',
    'sports_coaching',
    [AT_HOME, VISIO],
    'creation',
    true,
    'not_both_at_home_and_visio',
  ],
  ['a coach by video', 'sports_coaching', [VISIO], 'creation', false, 'prestations'],
])('goes on from %s', (_, universe, categories, mode, isAvailable, step) => {
  expect(getNextStep({ universe, mode, basketContent: persons(...categories) }, isAvailable)).toBe(step);
});

it('asks for good conduct where a woman comes to men only', () => {
  expect(needsGoodConduct('woman', persons('massage_man', 'massage_man'))).toBe(true);
  expect(needsGoodConduct('woman', persons('massage_man', 'massage_woman'))).toBe(false);
  expect(needsGoodConduct('dont_care', persons('massage_man'))).toBe(false);
});
