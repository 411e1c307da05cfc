import type { PrestationPrice } from '@tolvik/common/pricing/types';

type ShownPrices = {
  price: number;
  /** What it costs without its reduction. */
  previous?: number;
  /** Other durations cost more. */
  isLowest: boolean;
};

/**
 * A price that comes with what is booked beside it wins over the member price. A service without a member
 * price, or with one that saves nothing, shows its usual price.
 */
export const getShownPrices = (
  { standard, reduced, membership = standard, membershipReduced = membership }: PrestationPrice,
  isRange: boolean,
  hasOrWantsMembership: boolean,
): ShownPrices => {
  const [usual, combined] = hasOrWantsMembership ? [membership, membershipReduced] : [standard, reduced];
  if (combined !== usual) return { price: combined, previous: usual, isLowest: false };
  return { price: usual, previous: usual === standard ? undefined : standard, isLowest: isRange };
};
