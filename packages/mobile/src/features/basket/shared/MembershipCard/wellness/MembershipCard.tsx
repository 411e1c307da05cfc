import type { BasketContent, Universe } from '@tolvik/common/catalogue/types';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import type { MembershipCardProps } from '../membershipCardProps';

export type WellnessMembershipCardProps = MembershipCardProps & {
  universe: Universe;
  basketContent: BasketContent;
  prices: WellnessPrices;
};

export const MembershipCard = (_: WellnessMembershipCardProps) => null;
