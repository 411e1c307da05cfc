import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import { useFeature } from '@/data/queries/features';
import { hasMembership } from '@/data/session/membership';
import type { User } from '@/data/session/user';

type Basket = {
  user?: User | null;
  mode?: BasketMode;
  universeReference?: string;
  isCleaningSpot: boolean;
};

/** Whether the customer can join the club with this booking. */
export const useCanSubscribeToMembership = ({
  user,
  mode = 'creation',
  universeReference,
  isCleaningSpot,
}: Basket) => {
  const isSoldWithWellness = useFeature('membership_subscription');
  const isSold = isCleaningReference(universeReference)
    ? isCleaningSpot
    : isWellnessReference(universeReference) && isSoldWithWellness;
  return isSold && mode === 'creation' && !hasMembership(user);
};
