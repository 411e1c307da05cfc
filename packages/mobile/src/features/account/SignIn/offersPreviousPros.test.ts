import type { BasketState } from '@tolvik/common/basket/basketState';
import type { ProAccount } from '@tolvik/common/pros/types';
import { offersPreviousPros } from './offersPreviousPros';

const somebody = [{ public_id: 'pro' } as ProAccount];

it.each<[string, boolean, string, Pick<BasketState, 'universe' | 'hasPets'>, ProAccount[]]>([
  ['a hairdresser who came before', true, 'LocationSelection', { universe: 'haircut' }, somebody],
  ['nobody who came before', false, 'LocationSelection', { universe: 'haircut' }, []],
  ['cleaning, pets not told', false, 'CleaningDuration', { universe: 'cleaning' }, somebody],
  ['cleaning, pets left open', false, 'CleaningDuration', { universe: 'cleaning', hasPets: null }, somebody],
  ['cleaning without pets', true, 'CleaningDuration', { universe: 'cleaning', hasPets: false }, somebody],
  ['a way that is no booking', false, 'Bookings', { universe: 'haircut' }, somebody],
])('%s: %s', (_case, isOffered, nextScreen, basket, previousPros) => {
  expect(offersPreviousPros({ nextScreen, basket, previousPros })).toBe(isOffered);
});
