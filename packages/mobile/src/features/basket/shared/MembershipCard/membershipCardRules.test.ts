import { renderHook } from '@testing-library/react-native';
import type { Membership } from '@tolvik/common/user';
import { FEATURES_QUERY_KEY } from '@/data/queries/features';
import { queryClient } from '@/data/queries/queryClient';
import type { User } from '@/data/session/user';
import { withProviders } from '@/testing/withProviders';
import { useCanSubscribeToMembership, useShouldShowMembershipCard } from './membershipCardRules';

const createMember = (origin: Membership['origin']) => ({ membership: { origin } }) as User;
const PAID = createMember('paid');
const RECURRENT = createMember('recurrent');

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
  [
    'a regular cleaning while the membership excludes cleaning',
    false,
    REGULAR,
    { membership_cleaning: false },
  ],
  [
    'a one-off cleaning while the club is not sold with cleanings',
    false,
    SPOT,
    { membership_cleaning_paid_subscription: false },
  ],
  [
    'a one-off cleaning of a member',
    true,
    { ...SPOT, user: PAID },
    { membership_cleaning_paid_subscription: false },
  ],
  [
    'the preview of a one-off cleaning without membership',
    false,
    { ...SPOT, isDisplayedAsPreview: true },
    {},
  ],
  [
    'the preview of a regular cleaning with a free membership',
    false,
    { ...REGULAR, user: RECURRENT, isDisplayedAsPreview: true },
    {},
  ],
  [
    'the preview of a regular cleaning with a paid membership',
    true,
    { ...REGULAR, user: PAID, isDisplayedAsPreview: true },
    {},
  ],
  [
    'a modified regular cleaning',
    false,
    { ...REGULAR, mode: 'modification', hasOrWantsMembership: true },
    {},
  ],
  [
    'a modified haircut at member prices',
    true,
    { ...HAIRCUT, mode: 'modification', hasOrWantsMembership: true },
    {},
  ],
  ['a modified haircut at standard prices', false, { ...HAIRCUT, mode: 'modification' }, {}],
])('shows the membership card for %s: %s', async (_, expected, card, features) => {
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
  [
    'a haircut while the club is not sold with wellness services',
    false,
    HAIRCUT,
    { membership_subscription: false },
  ],
  ['a member', false, { ...HAIRCUT, user: RECURRENT }, {}],
  ['a modified booking', false, { ...HAIRCUT, mode: 'modifyPrestations' }, {}],
  ['childcare', false, { ...HAIRCUT, universeReference: 'childcare' }, {}],
])('offers the membership for %s: %s', async (_, expected, basket, features) => {
  setFeatures(features);
  const { result } = await renderHook(() => useCanSubscribeToMembership(basket), withProviders());
  expect(result.current).toBe(expected);
});
