import type { BasketContent } from '@tolvik/common/catalogue/types';
import { getTapOutcome, type Tap, type TapOutcome } from './getTapOutcome';

const BONUSES = ['french_supplement_hands', 'french_supplement_feet', 'eye_care'];

const bodycare = (...prestations: string[]) => ({ reference: 'bodycare', prestations });
const massage = (...prestations: string[]) => ({ reference: 'massage_woman', prestations });
const changedTo = (...basketContent: BasketContent): TapOutcome => ({
  type: 'changed',
  basketContent,
  shouldOpenThaiMassageModal: false,
});

const tap = (basketContent: BasketContent, touched: Omit<Tap, 'index'>, index = 0) =>
  getTapOutcome({ basketContent, proGender: 'woman', bonusReferences: BONUSES }, { index, ...touched });

it('adds a prestation to one person only, and removes it with the next tap', () => {
  const two = [massage('relaxing_massage_60'), massage()];
  const added = [massage('relaxing_massage_60'), massage('relaxing_massage_60')];
  expect(tap(two, { reference: 'relaxing_massage_60' }, 1)).toEqual(changedTo(...added));
  expect(tap(added, { reference: 'relaxing_massage_60' }, 1)).toEqual(changedTo(...two));
});

it.each([
  ['manicure', 'hands_gel_nail_polish'],
  ['pedicure', 'feet_permanent_nail_polish'],
])('asks before removing the %s if a polish depends on it', (reference, polish) => {
  const content = [bodycare(reference, polish)];
  expect(tap(content, { reference })).toEqual({ type: 'confirm_removal' });
  expect(tap(content, { reference, force: true })).toEqual(changedTo(bodycare(polish)));
  expect(tap([bodycare(reference)], { reference })).toEqual(changedTo(bodycare()));
});

it('allows two bonuses for all persons together', () => {
  const content = [
    bodycare('french_supplement_hands'),
    bodycare('french_supplement_feet'),
    massage('radiance_care'),
  ];
  expect(tap(content, { reference: 'eye_care', isBonus: true }, 2)).toEqual({ type: 'too_many_bonuses' });
  expect(tap(content, { reference: 'french_supplement_feet', isBonus: true }, 1).type).toBe('changed');
});

it('refuses a prestation if the prestation that it requires is missing, but always allows its removal', () => {
  expect(tap([massage()], { reference: 'eye_care' })).toEqual({ type: 'cannot_add' });
  expect(tap([massage('radiance_care')], { reference: 'eye_care' }).type).toBe('changed');
  expect(tap([massage('eye_care')], { reference: 'eye_care' })).toEqual(changedTo(massage()));
});

it('opens the Thai massage modal if the customer only wants a woman', () => {
  const reference = 'thai_massage_60';
  const basket = { basketContent: [massage()], bonusReferences: BONUSES };
  const tapThaiMassage = (proGender: 'woman' | 'dont_care' | null, content = basket.basketContent) =>
    getTapOutcome({ ...basket, basketContent: content, proGender }, { index: 0, reference });

  expect(tapThaiMassage('woman')).toEqual({
    ...changedTo(massage(reference)),
    shouldOpenThaiMassageModal: true,
  });
  expect(tapThaiMassage('dont_care')).toEqual(changedTo(massage(reference)));
  expect(tapThaiMassage(null)).toEqual(changedTo(massage(reference)));
  expect(tapThaiMassage('woman', [massage(reference)])).toEqual(changedTo(massage()));
});
