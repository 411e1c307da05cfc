import type { Prestation } from '@tolvik/common/catalogue/types';
import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { minimumPrice } from '@tolvik/common/pricing/priceByZone';
import { getPriceAfterTax } from '@tolvik/common/pricing/taxCredit';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.home.spotlight_prestations');

type PriceOptions = { isHourly: boolean; hasTaxCredit: boolean };

/** The lowest price of the prestation in any zone. */
export const getSpotlightPrice = (
  { prices }: Pick<Prestation, 'prices'>,
  { isHourly, hasTaxCredit }: PriceOptions,
) => {
  const price = minimumPrice(prices);
  if (hasTaxCredit)
    return t('.price_after_tax_credit', {
      totalPrice: formatPricePerHour(price),
      totalPriceTaxCredit: formatPricePerHour(getPriceAfterTax(price)),
    });
  return t('.from', { price: isHourly ? formatPricePerHour(price) : formatPrice(price) });
};
