import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { getCleaningAmounts } from '@tolvik/common/pricing/basketLines';
import type { Promotion } from '@tolvik/common/pricing/types';
import type { User } from '@/data/session/user';
import { PromoCode } from '../PromoCode/PromoCode';
import { PrestationsPrices, type PrestationsPricesProps } from '../shared/cleaning/PrestationsPrices';

/** Props shared by one-off and regular cleaning. */
export type CleaningPricesProps = Omit<
  PrestationsPricesProps,
  'isRecurrent' | 'frequencyText' | 'promotion'
> & {
  promotion: Promotion;
  mode: BasketMode;
  universeReference: UniverseReference;
  user?: User | null;
};

type PricesWithPromoCodeProps = CleaningPricesProps &
  Pick<PrestationsPricesProps, 'isRecurrent' | 'frequencyText'>;

/** The prices of a cleaning, and in a new booking the promo code below them. */
export function PricesWithPromoCode(props: PricesWithPromoCodeProps) {
  const { giftValue } = getCleaningAmounts(props.prices, props.hasMembership);
  return (
    <>
      <PrestationsPrices {...props} />
      {props.mode === 'creation' && props.cleaningPrestation ? (
        <PromoCode {...props} hasGift={Boolean(giftValue)} />
      ) : null}
    </>
  );
}
