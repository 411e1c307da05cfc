import type { BasketContent, Universe } from '@tolvik/common/catalogue/types';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { MembershipCardFrame } from '../MembershipCardFrame';
import type { MembershipCardProps } from '../membershipCardProps';
import { MembershipCardContent } from './MembershipCardContent';

type WellnessMembershipCardProps = MembershipCardProps & {
  universe: Universe;
  basketContent: BasketContent;
  prices: WellnessPrices;
};

export const MembershipCard = ({
  mode,
  universe,
  basketContent,
  prices,
  ...card
}: WellnessMembershipCardProps) => (
  <MembershipCardFrame
    {...card}
    universeReference={universe.reference}
    renderContent={(getMoreInfoPress) => (
      <MembershipCardContent
        user={card.user}
        isMembershipRequested={card.isMembershipRequested}
        basketContent={basketContent}
        prices={prices}
        mode={mode}
        getMoreInfoPress={getMoreInfoPress}
      />
    )}
  />
);
