import { isWellnessReference } from '@tolvik/common/catalogue/universes';
import { useFeature } from '@/data/queries/features';
import { getBasketMode, getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';

/** Whether the last step of a wellness booking opens the paywall without a press. */
export const useShouldAutomaticallyShowMembershipPaywall = ({
  hasMembership,
}: {
  hasMembership: boolean;
}) => {
  const isSold = useFeature('membership_subscription');
  const mode = useAppSelector(getBasketMode);
  const universe = useAppSelector(getUniverseRef);
  return isSold && mode === 'creation' && isWellnessReference(universe) && !hasMembership;
};
