import type { PrestationPrice } from '@tolvik/common/pricing/types';

type ShownPrices = {
  price: number;
  /** The price without the reduction, to be struck out. */
  previous?: number;
  /** Other durations have higher prices. */
  isLowest: boolean;
};

/**
 * A combination price has priority over the member price. Without a member price, or if it
 * saves nothing, the standard price is shown.
 */
export const getShownPrices = (
  { standard, reduced, membership = standard, membershipReduced = reduced }: PrestationPrice,
  isRange: boolean,
  hasOrWantsMembership: boolean,
): ShownPrices => {
  const [usual, combined] = hasOrWantsMembership ? [membership, membershipReduced] : [standard, reduced];
  if (combined !== usual) return { price: combined, previous: usual, isLowest: false };
  return { price: usual, previous: usual === standard ? undefined : standard, isLowest: isRange };
};
