/*
 * Checks the two decisions made after the categories: which step follows, and whether the rules of
 * good conduct come first. Both functions get plain objects and return plain values, so no store
 * or navigation is needed.
 */
import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { getNextStep, needsGoodConductModal } from './nextStep';

const AT_HOME = 'at_home_coaching_60min';
const VISIO = 'remote_coaching_40min';
/**
 * Makes one entry per argument, so a repeated reference stands for several persons.
 */
const persons = (...references: string[]) => references.map((reference) => ({ reference, prestations: [] }));

// The columns are the description, the expected step, the universe, the categories, the mode and
// whether a coach is available. The massage and haircut rows pass `false` for the last one and
// still continue, as it only counts for sports coaching. A missing coach wins over the mix of home
// and video.
it.each<[string, string, UniverseReference, string[], BasketMode, boolean]>([
  ['massages', 'ask_gender', 'massage', ['massage_man'], 'creation', false],
  ['modified massages', 'ask_gender', 'massage', ['massage_man'], 'modifyPrestations', false],
  ['a haircut', 'prestations', 'haircut', ['woman', 'child'], 'creation', false],
  ['a coach at home', 'prestations', 'sports_coaching', [AT_HOME], 'creation', true],
  [
    'a coach at home in an area without coaches',
    'coach_not_available',
    'sports_coaching',
    [AT_HOME, VISIO],
    'creation',
    false,
  ],
  [
    'an already booked coach at home',
    'prestations',
    'sports_coaching',
    [AT_HOME],
    'modifyPrestations',
    false,
  ],
  [
    'coaches at home and by video',
    'visio_and_at_home',
    'sports_coaching',
    [AT_HOME, VISIO],
    'creation',
    true,
  ],
  ['a coach by video', 'prestations', 'sports_coaching', [VISIO], 'creation', false],
])('continues after choosing %s with "%s"', (_, step, universe, categories, mode, isAvailable) => {
  expect(getNextStep({ universe, mode, basketContent: persons(...categories) }, isAvailable)).toBe(step);
});

// One `massage_woman` among the persons is enough to skip the rules, and so is any choice other
// than `woman`.
it('asks for good conduct if the customer wants a woman to massage only men', () => {
  expect(needsGoodConductModal('woman', persons('massage_man', 'massage_man'))).toBe(true);
  expect(needsGoodConductModal('woman', persons('massage_man', 'massage_woman'))).toBe(false);
  expect(needsGoodConductModal('dont_care', persons('massage_man'))).toBe(false);
});
