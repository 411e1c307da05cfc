import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import { useFeature } from '@/data/queries/features';
import { hasMembership, hasPaidMembership } from '@/data/session/membership';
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

type CardOfBasket = Basket & {
  hasOrWantsMembership: boolean;
  /** For the preview at the bottom of the steps where services are chosen. */
  isDisplayedAsPreview?: boolean;
};

export const useShouldShowMembershipCard = ({
  mode = 'creation',
  user,
  isCleaningSpot,
  hasOrWantsMembership,
  universeReference,
  isDisplayedAsPreview = false,
}: CardOfBasket) => {
  const isPartOfCleaning = useFeature('membership_cleaning');
  const isSoldWithCleaning = useFeature('membership_cleaning_paid_subscription');
  const isCleaning = isCleaningReference(universeReference);

  if (isCleaning && !isPartOfCleaning) return false;
  // With a regular cleaning, the membership is free. The preview then only matters to members who pay for theirs.
  const isPreviewUseful = hasPaidMembership(user) || (hasMembership(user) && isCleaningSpot);
  if (isCleaning && isDisplayedAsPreview && !isPreviewUseful) return false;

  if (mode === 'creation') return !isCleaningSpot || hasMembership(user) || isSoldWithCleaning;
  return hasOrWantsMembership && (isCleaningSpot || !isCleaning);
};
