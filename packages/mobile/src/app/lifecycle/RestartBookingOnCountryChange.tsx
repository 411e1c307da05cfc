import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { actions } from '@/data/store/actions';
import { isUniverseAvailable } from '@/data/store/slices/basket/selectors/universe';
import { type RootState, useAppSelector } from '@/data/store/store';
import { UnavailabilityModal } from '@/features/funnel/LocationSelection/UnavailabilityModal';
import { closeSheetsAndReset } from '@/navigation/closeSheetsAndReset';
import { resetNavigationToHome, resetNavigationToLocationSelection } from '@/navigation/resets';
import { useModalObject } from '@/ui/modals/useModalObject';
import { isBookingInProgress } from './isBookingInProgress';

/**
 * A customer can sign in during a booking with an account of the other country. The address, services and prices in the
 * basket are invalid there. The booking restarts, or is abandoned if the universe is not sold in that country.
 */
export function RestartBookingOnCountryChange() {
  const store = useStore<RootState>();
  const country = useAppSelector(({ universes }) => universes.country);
  const previousCountry = useRef(country);
  const { isOpen, open, close, value: unavailable } = useModalObject<UniverseReference>();

  const restartBooking = useEffectEvent(() => {
    const state = store.getState();
    const { universe } = state.basket;
    const isAvailable = isUniverseAvailable(state);
    if (isBookingInProgress()) {
      closeSheetsAndReset(isAvailable ? resetNavigationToLocationSelection() : resetNavigationToHome());
      if (!isAvailable) open(universe);
    }
    store.dispatch(actions.basket.reset(isAvailable ? universe : INITIAL_BASKET.universe));
  });

  useEffect(() => {
    const hasChanged = previousCountry.current !== undefined && previousCountry.current !== country;
    previousCountry.current = country;
    if (hasChanged) restartBooking();
  }, [country]);

  return unavailable ? (
    <UnavailabilityModal universe={unavailable} isOpen={isOpen} onClose={close} onPress={close} />
  ) : null;
}
