import type { ProAccount, ProChoice } from '@tolvik/common/pros/types';
import {
  excludePro,
  getProsToShow,
  removeUnavailablePros,
  removeWantedPros,
  togglePro,
} from './previousProChoices';

const pro = (id: number, fields: Partial<ProAccount> = {}): ProAccount => ({
  id,
  public_id: `pro_${id}`,
  first_name: `Pro ${id}`,
  gender: 'woman',
  ...fields,
});
const [amelie, karim, nadia] = [pro(1), pro(2), pro(3, { is_referee: true })] as const;

const summarise = (choices: ProChoice[]) => choices.map(({ id, value, source }) => [id, value, source]);

it('selects and deselects pros, and no longer shows excluded ones', () => {
  const wanted = togglePro(togglePro([], amelie), karim);
  expect(summarise(wanted)).toEqual([
    [1, 'only', 'previous_pro'],
    [2, 'only', 'previous_pro'],
  ]);

  const removed = excludePro(excludePro(togglePro(wanted, karim), amelie), nadia);
  expect(summarise(removed)).toEqual([
    [1, 'except', 'previous_pro'],
    [3, 'except', 'pro_profile'],
  ]);
  expect(getProsToShow([amelie, karim, nadia], removed)).toEqual([karim]);

  expect(removeWantedPros(togglePro(removed, karim))).toEqual(removed);
});

it('removes pros who are no longer available, except those chosen on their profile page', () => {
  const wanted = togglePro(togglePro(togglePro([], amelie), karim), nadia);
  const choices = excludePro(wanted, amelie).map((choice) =>
    choice.id === nadia.id ? { ...choice, source: 'pro_profile' as const } : choice,
  );
  expect(summarise(removeUnavailablePros(choices, []))).toEqual([
    [3, 'only', 'pro_profile'],
    [1, 'except', 'previous_pro'],
  ]);
  expect(removeUnavailablePros(choices, [karim])).toEqual(choices);
});
