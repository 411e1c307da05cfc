import { getSpotFrequencyText } from '../shared/cleaning/getFrequencyText';
import { type CleaningPricesProps, PricesWithPromoCode } from './PricesWithPromoCode';

/** For a one-off cleaning, or for one session of a regular cleaning. */
export function SinglePrestationsPrices(props: CleaningPricesProps) {
  const { duration, hasMembership, prices } = props;
  const { reduction, hourlyPriceReduction } = prices.membership;
  const membershipReduction = duration ? reduction : hourlyPriceReduction;
  return (
    <PricesWithPromoCode
      {...props}
      isRecurrent={false}
      frequencyText={getSpotFrequencyText()}
      minPriceSurcharge={prices.minPriceSurcharge}
      membershipReduction={hasMembership ? membershipReduction : 0}
    />
  );
}
