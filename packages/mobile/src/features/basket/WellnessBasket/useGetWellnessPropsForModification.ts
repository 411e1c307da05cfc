/*
 * Builds the service list of the wellness basket. In `modifyPrestations` mode, the services of the
 * booking are turned back into basket categories, priced, and compared with the current ones. In
 * other modes, the current list passes through untouched.
 */
import { getComparedBasketCategories } from '@tolvik/common/basket/comparedCategories';
import { extractBasketContentFromBooking } from '@tolvik/common/basket/extractFromBooking';
import type { Universe } from '@tolvik/common/catalogue/types';
import { basketContentPrices } from '@tolvik/common/pricing/categoryPrices';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { useMemo } from 'react';
import { getZone } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import type { ShownCategory } from '../shared/wellness/Category';

/** The services to show. While the customer changes those of a booking, the previous services and price are shown too. */
export const useGetWellnessPropsForModification = (currentUniverse: Universe, prices: WellnessPrices) => {
  const config = useAppSelector(getCurrentConfig);
  const zone = useAppSelector(getZone);
  // Null in the other modes, even when a booking is being modified there. That null switches off
  // both the comparison and the previous price.
  const previousBooking = useAppSelector(({ basket }) =>
    basket.mode === 'modifyPrestations' ? basket.bookingToModify.current : null,
  );

  const basketContentWithPrices = useMemo((): ShownCategory[] => {
    if (!previousBooking) return prices.basketContentWithPrices;
    // The previous services are priced with the current universe, zone and config, but
    // `previousTotalPrice` is the total stored on the booking. The lines therefore need not add up
    // to it if prices have changed since.
    const before = extractBasketContentFromBooking(previousBooking, currentUniverse).map((basketCategory) =>
      basketContentPrices({
        basketCategory,
        universe: currentUniverse,
        zone,
        comboPrices: config?.prestations_combo_prices,
        membershipComboPrices: config?.prestations_member_combo_prices,
      }),
    );
    return getComparedBasketCategories(before, prices.basketContentWithPrices);
  }, [previousBooking, currentUniverse, zone, config, prices]);

  return { basketContentWithPrices, previousTotalPrice: previousBooking?.total_price };
};
