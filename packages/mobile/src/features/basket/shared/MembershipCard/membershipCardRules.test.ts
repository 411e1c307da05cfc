import { renderHook } from '@testing-library/react-native';
import type { Membership } from '@tolvik/common/user';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import type { User } from '@/data/session/user';
import { inApp } from '../../../../../jest/inApp';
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

it.each<[string, Partial<Card>, object, boolean]>([
  ['a regular cleaning', REGULAR, {}, true],
  ['a one-off cleaning', SPOT, {}, true],
  ['where the club is no part of cleaning', REGULAR, { membership_cleaning: false }, false],
  ['a one-off, not sold with it', SPOT, { membership_cleaning_paid_subscription: false }, false],
  ['a member’s one-off', { ...SPOT, user: PAID }, { membership_cleaning_paid_subscription: false }, true],
  ['a preview for a stranger', { ...SPOT, isDisplayedAsPreview: true }, {}, false],
  ['a preview, granted already', { ...REGULAR, user: RECURRENT, isDisplayedAsPreview: true }, {}, false],
  ['a preview for a subscriber', { ...REGULAR, user: PAID, isDisplayedAsPreview: true }, {}, true],
  [
    'a change of a regular cleaning',
    { ...REGULAR, mode: 'modification', hasOrWantsMembership: true },
    {},
    false,
  ],
  [
    'a change of a member’s haircut',
    { ...HAIRCUT, mode: 'modification', hasOrWantsMembership: true },
    {},
    true,
  ],
  ['a change of another haircut', { ...HAIRCUT, mode: 'modification' }, {}, false],
])('shows the card of the club or not: %s', async (_, card, features, expected) => {
  setFeatures(features);
  const { result } = await renderHook(
    () => useShouldShowMembershipCard({ ...SPOT, hasOrWantsMembership: false, ...card }),
    inApp(),
  );
  expect(result.current).toBe(expected);
});

it.each<[string, Parameters<typeof useCanSubscribeToMembership>[0], object, boolean]>([
  ['a one-off cleaning', SPOT, { membership_subscription: false }, true],
  ['a regular cleaning', REGULAR, {}, false],
  ['a haircut', HAIRCUT, {}, true],
  ['a haircut, not sold with it', HAIRCUT, { membership_subscription: false }, false],
  ['a member', { ...HAIRCUT, user: RECURRENT }, {}, false],
  ['a change of a booking', { ...HAIRCUT, mode: 'modifyPrestations' }, {}, false],
  ['childcare', { ...HAIRCUT, universeReference: 'childcare' }, {}, false],
])('offers the club or not: %s', async (_, basket, features, expected) => {
  setFeatures(features);
  const { result } = await renderHook(() => useCanSubscribeToMembership(basket), inApp());
  expect(result.current).toBe(expected);
});
