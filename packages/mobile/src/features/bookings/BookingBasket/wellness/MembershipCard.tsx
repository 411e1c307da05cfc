import { formatPrice } from '@tolvik/common/format/prices';
import {
  MembershipCardContainer,
  MembershipCardContentContainer,
} from '@/features/basket/shared/MembershipCard/pieces';
import { SavingOfMember } from '@/features/basket/shared/MembershipCard/wellness/SavingOfMember';

/** What the club took off the price, in cents. */
export const MembershipCard = ({ saving }: { saving: number }) => (
  <MembershipCardContainer>
    <MembershipCardContentContainer>
      <SavingOfMember isFilled saving={formatPrice(saving)} />
    </MembershipCardContentContainer>
  </MembershipCardContainer>
);
