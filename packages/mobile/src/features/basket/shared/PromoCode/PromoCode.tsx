import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import type { Promotion } from '@tolvik/common/pricing/types';
import type { User } from '@/data/session/user';

export type PromoCodeProps = {
  universeReference: string;
  cleaningPrestation?: CleaningPrestation;
  promotion: Promotion;
  /** A gift card takes the place of a code. */
  hasGift: boolean;
  user?: User | null;
};

export const PromoCode = (_: PromoCodeProps) => null;
