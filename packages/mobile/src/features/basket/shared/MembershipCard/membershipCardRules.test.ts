import { renderHook } from '@testing-library/react-native';
import type { Membership } from '@tolvik/common/user';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import type { User } from '@/data/session/user';
import { withProviders } from '../../../../../jest/withProviders';
import { useCanSubscribeToMembership } from './useCanSubscribeToMembership';
import { useShouldShowMembershipCard } from './useShouldShowMembershipCard';

const joined = (origin: Membership['origin']) => ({ membership: { origin } }) as User;
const PAID = joined('paid');
const RECURRENT = joined('recurrent');

type Card = Parameters<typeof useShouldShowMembershipCard>[0];
const SPOT = { universeReference: 'cleaning', isCleaningSpot: true };
const REGULAR = { universeReference: 'cleaning', isCleaningSpot: false };
const HAIRCUT = { universeReference: 'haircut', isCleaningSpot: false };

const EVERYTHING = {
  membership_subscription: true,
  membership_cleaning: true,
  membership_cleaning_paid_subscription: true,
};
const setFeatures = (features: object) =>
  queryClient.setQueryData(FEATURES_QUERY_KEY, { ...EVERYTHING, ...features });

it.each<[string, boolean, Partial<Card>, object]>([
  ['a regular cleaning', true, REGULAR, {}],
  ['a one-off cleaning', true, SPOT, {}],
  ['where the club is no part of cleaning', false, REGULAR, { membership_cleaning: false }],
  ['a one-off, not sold with it', false, SPOT, { membership_cleaning_paid_subscription: false }],
  ['a member’s one-off', true, { ...SPOT, user: PAID }, { membership_cleaning_paid_subscription: false }],
  ['a preview for a stranger', false, { ...SPOT, isDisplayedAsPreview: true }, {}],
  ['a preview, granted already', false, { ...REGULAR, user: RECURRENT, isDisplayedAsPreview: true }, {}],
  ['a preview for a subscriber', true, { ...REGULAR, user: PAID, isDisplayedAsPreview: true }, {}],
  [
    'a change of a regular cleaning',
    false,
    { ...REGULAR, mode: 'modification', hasOrWantsMembership: true },
    {},
  ],
  [
    'a change of a member’s haircut',
    true,
    { ...HAIRCUT, mode: 'modification', hasOrWantsMembership: true },
    {},
  ],
  ['a change of another haircut', false, { ...HAIRCUT, mode: 'modification' }, {}],
])('shows the card of the club (%s): %s', async (_, expected, card, features) => {
  setFeatures(features);
  const { result } = await renderHook(
    () => useShouldShowMembershipCard({ ...SPOT, hasOrWantsMembership: false, ...card }),
    withProviders(),
  );
  expect(result.current).toBe(expected);
});

it.each<[string, boolean, Parameters<typeof useCanSubscribeToMembership>[0], object]>([
  ['a one-off cleaning', true, SPOT, { membership_subscription: false }],
  ['a regular cleaning', false, REGULAR, {}],
  ['a haircut', true, HAIRCUT, {}],
  ['a haircut, not sold with it', false, HAIRCUT, { membership_subscription: false }],
  ['a member', false, { ...HAIRCUT, user: RECURRENT }, {}],
  ['a change of a booking', false, { ...HAIRCUT, mode: 'modifyPrestations' }, {}],
  ['childcare', false, { ...HAIRCUT, universeReference: 'childcare' }, {}],
])('offers the club (%s): %s', async (_, expected, basket, features) => {
  setFeatures(features);
  const { result } = await renderHook(() => useCanSubscribeToMembership(basket), withProviders());
  expect(result.current).toBe(expected);
});
