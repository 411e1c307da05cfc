import type { BasketContent, CleaningPrestation, Universe } from '@tolvik/common/catalogue/types';
import { isCleaning, isWellness } from '@tolvik/common/catalogue/universes';
import type { BasketPrices } from '@tolvik/common/pricing/types';
import { MembershipCard as CleaningMembershipCard } from '@/features/basket/shared/MembershipCard/cleaning/MembershipCard';
import type { MembershipCardProps } from '@/features/basket/shared/MembershipCard/membershipCardProps';
import { MembershipCard as WellnessMembershipCard } from '@/features/basket/shared/MembershipCard/wellness/MembershipCard';

type MembershipUniverseCardProps = MembershipCardProps & {
  universe: Universe;
  prices: BasketPrices;
  basketContent: BasketContent;
  duration: number | null;
  cleaningPrestation?: CleaningPrestation;
};

/** Renders nothing while the prices still belong to the universe that was selected before. */
export const MembershipUniverseCard = ({
  universe,
  prices,
  basketContent,
  duration,
  cleaningPrestation,
  ...card
}: MembershipUniverseCardProps) => {
  if (isWellness(universe) && prices.kind === 'wellness')
    return (
      <WellnessMembershipCard {...card} universe={universe} basketContent={basketContent} prices={prices} />
    );
  // No cleaning is selected before the list of cleanings has loaded, so there is no saving to show.
  if (isCleaning(universe) && prices.kind === 'cleaning' && cleaningPrestation)
    return (
      <CleaningMembershipCard
        {...card}
        universeReference={universe.reference}
        cleaningPrestation={cleaningPrestation}
        duration={duration}
        prices={prices}
      />
    );
  return null;
};
