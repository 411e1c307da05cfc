import type { BasketState } from '@tolvik/common/basket/basketState';
import type { ProAccount } from '@tolvik/common/pros/types';
import { offersPreviousPros } from './offersPreviousPros';

const PREVIOUS_PROS = [{ public_id: 'pro' } as ProAccount];

it.each<[string, boolean, string, Pick<BasketState, 'universe' | 'hasPets'>, ProAccount[]]>([
  ['a haircut whose address is missing', false, 'LocationSelection', { universe: 'haircut' }, PREVIOUS_PROS],
  ['a haircut whose services are missing', false, 'Categories', { universe: 'haircut' }, PREVIOUS_PROS],
  ['a haircut', true, 'AppointmentDay', { universe: 'haircut' }, PREVIOUS_PROS],
  ['a haircut without previous pros', false, 'AppointmentDay', { universe: 'haircut' }, []],
  ['childcare', true, 'ChildcareChildSelection', { universe: 'childcare' }, PREVIOUS_PROS],
  [
    'a cleaning before the question about pets',
    false,
    'CleaningDuration',
    { universe: 'cleaning' },
    PREVIOUS_PROS,
  ],
  [
    'a cleaning whose question about pets is unanswered',
    false,
    'CleaningDuration',
    { universe: 'cleaning', hasPets: null },
    PREVIOUS_PROS,
  ],
  [
    'a cleaning without pets',
    true,
    'CleaningDuration',
    { universe: 'cleaning', hasPets: false },
    PREVIOUS_PROS,
  ],
  ['a next screen outside the booking steps', false, 'Bookings', { universe: 'haircut' }, PREVIOUS_PROS],
])('offers previous pros for %s: %s', (_case, isOffered, nextScreen, basket, previousPros) => {
  expect(offersPreviousPros({ nextScreen, basket, previousPros })).toBe(isOffered);
});
