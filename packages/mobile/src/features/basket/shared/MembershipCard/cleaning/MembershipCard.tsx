import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { MembershipCardFrame } from '../MembershipCardFrame';
import type { MembershipCardProps } from '../membershipCardProps';
import { MembershipCardContent } from './MembershipCardContent';

type CleaningMembershipCardProps = MembershipCardProps & {
  universeReference: string;
  prices: CleaningPrices;
  duration?: number | null;
  cleaningPrestation: CleaningPrestation;
};

export const MembershipCard = ({
  mode,
  prices,
  duration,
  cleaningPrestation,
  ...card
}: CleaningMembershipCardProps) => (
  <MembershipCardFrame
    {...card}
    renderContent={(getMoreInfoPress) => (
      <MembershipCardContent
        user={card.user}
        isMembershipRequested={card.isMembershipRequested}
        cleaningPrestation={cleaningPrestation}
        prices={prices}
        duration={duration}
        mode={mode}
        getMoreInfoPress={getMoreInfoPress}
      />
    )}
  />
);
