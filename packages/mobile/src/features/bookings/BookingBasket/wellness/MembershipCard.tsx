import { formatPrice } from '@tolvik/common/format/prices';
import {
  MembershipCardContainer,
  MembershipCardContentContainer,
} from '@/features/basket/shared/MembershipCard/cardParts';
import { MemberSaving } from '@/features/basket/shared/MembershipCard/wellness/MemberSaving';

/** Shows how much the club has saved, in cents. */
export const MembershipCard = ({ saving }: { saving: number }) => (
  <MembershipCardContainer>
    <MembershipCardContentContainer>
      <MemberSaving isFilled saving={formatPrice(saving)} />
    </MembershipCardContentContainer>
  </MembershipCardContainer>
);
