import type { BasketContent, Universe } from '@tolvik/common/catalogue/types';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import type { ProGender } from '@tolvik/common/pros/types';
import type { BasketViewProps, MembershipProps } from '../basketViewProps';
import { BasketSections } from '../shared/lines/BasketSections';
import type { ShownCategory } from './useGetWellnessPropsForModification';

export type WellnessBasketProps = BasketViewProps &
  MembershipProps & {
    prices: WellnessPrices;
    universe: Universe;
    proGender?: ProGender | null;
    basketContent: BasketContent;
    /** In minutes. */
    basketContentDuration: number;
    /** Of the booking whose prestations are being changed. */
    previousTotalPrice?: number;
    basketContentWithPrices?: ShownCategory[];
  };

export const WellnessBasket = ({ children }: WellnessBasketProps) => <BasketSections footer={children} />;
