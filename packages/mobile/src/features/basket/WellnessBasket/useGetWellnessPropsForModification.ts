import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { getComparedBasketCategories } from '@tolvik/common/basket/comparedCategories';
import { extractBasketContentFromBooking } from '@tolvik/common/basket/extractFromBooking';
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { isWellness } from '@tolvik/common/catalogue/universes';
import { basketContentPrices } from '@tolvik/common/pricing/categoryPrices';
import type { BasketPrices, ComboPrice, ZoneNumber } from '@tolvik/common/pricing/types';
import { useMemo } from 'react';
import type { ShownCategory } from '../shared/wellness/Category';

type BasketToCompare = {
  comboPrices?: ComboPrice[] | null;
  membershipComboPrices?: ComboPrice[] | null;
  currentUniverse?: Universe | null;
  mode: BasketMode;
  previousBooking?: Booking | null;
  prices: BasketPrices;
  zone: ZoneNumber;
};

export const useGetWellnessPropsForModification = ({
  comboPrices,
  membershipComboPrices,
  currentUniverse,
  mode,
  previousBooking,
  prices,
  zone,
}: BasketToCompare) => {
  const isComparing = mode === 'modification' || mode === 'modifyPrestations';
  const booking = isComparing ? previousBooking : undefined;

  const basketContentWithPrices = useMemo((): ShownCategory[] | undefined => {
    if (prices.kind !== 'wellness' || !currentUniverse || !isWellness(currentUniverse)) return undefined;
    if (!booking) return prices.basketContentWithPrices;
    const before = extractBasketContentFromBooking(booking, currentUniverse).map((category) =>
      basketContentPrices(category, currentUniverse, zone, comboPrices, membershipComboPrices),
    );
    return getComparedBasketCategories(before, prices.basketContentWithPrices);
  }, [comboPrices, membershipComboPrices, currentUniverse, booking, prices, zone]);

  return { basketContentWithPrices, previousTotalPrice: booking?.total_price };
};
