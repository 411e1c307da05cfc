import { getSpotFrequencyText } from '../shared/cleaning/getFrequencyText';
import { BookablePrices, type PricedCleaning } from './BookablePrices';

/** For a cleaning that takes place once, or one session of a regular one. */
export function SinglePrestationsPrices(priced: PricedCleaning) {
  const { duration, hasMembership, prices } = priced;
  const { reduction, hourlyPriceReduction } = prices.membership;
  const membershipReduction = duration ? reduction : hourlyPriceReduction;
  return (
    <BookablePrices
      {...priced}
      isRecurrent={false}
      frequencyText={getSpotFrequencyText()}
      minPriceSurcharge={prices.minPriceSurcharge}
      membershipReduction={hasMembership ? membershipReduction : 0}
    />
  );
}
