import { getSpotFrequencyText } from '../shared/cleaning/getFrequencyText';
import { type CleaningPricesProps, PricesWithPromoCode } from './PricesWithPromoCode';

/** For a one-off cleaning, or for one session of a regular cleaning. */
export function SinglePrestationsPrices(priced: CleaningPricesProps) {
  const { duration, hasMembership, prices } = priced;
  const { reduction, hourlyPriceReduction } = prices.membership;
  const membershipReduction = duration ? reduction : hourlyPriceReduction;
  return (
    <PricesWithPromoCode
      {...priced}
      isRecurrent={false}
      frequencyText={getSpotFrequencyText()}
      minPriceSurcharge={prices.minPriceSurcharge}
      membershipReduction={hasMembership ? membershipReduction : 0}
    />
  );
}
