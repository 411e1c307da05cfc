import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import type { MembershipCardProps } from '../membershipCardProps';

export type CleaningMembershipCardProps = MembershipCardProps & {
  universeReference: string;
  prices: CleaningPrices;
  duration?: number | null;
  cleaningPrestation?: CleaningPrestation;
};

export const MembershipCard = (_: CleaningMembershipCardProps) => null;
