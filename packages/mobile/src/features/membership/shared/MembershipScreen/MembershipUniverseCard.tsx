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

/** Just after another universe is chosen, the prices may still be those of the one before: then no card is right. */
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
  // Until the cleanings on offer are there, none is chosen, and the club saves nothing on it.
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
