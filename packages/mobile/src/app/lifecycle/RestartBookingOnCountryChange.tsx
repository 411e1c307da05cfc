import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { actions } from '@/data/store/actions';
import { isUniverseAvailable } from '@/data/store/slices/basket/selectors/universe';
import { type RootState, useAppSelector } from '@/data/store/store';
import { UnavailabilityModal } from '@/features/funnel/LocationSelection/UnavailabilityModal';
import { closeSheetsAndReset, getMainStack } from '@/navigation/mainStack';
import type { AccountStepParams } from '@/navigation/params';
import { resetNavigationToHome, resetNavigationToLocationSelection } from '@/navigation/resets';
import { isBookingFunnelScreen, SCREENS } from '@/navigation/screens';
import { useModalObject } from '@/ui/modals/useModalObject';

const ACCOUNT_STEPS: string[] = [SCREENS.SIGN_IN, SCREENS.SIGNUP_CHOICE, SCREENS.SIGNUP];

type Route = { name: string; params?: object };

/** The account screens are also used outside of bookings: there, the screen that follows them decides. */
const isBookingStep = ({ name, params = {} }: Route) => {
  const { nextScreen = 'Home' }: AccountStepParams = params;
  return isBookingFunnelScreen(ACCOUNT_STEPS.includes(name) ? nextScreen : name);
};

/** Whether the main stack contains a step of a new booking. */
const isBookingInProgress = () => getMainStack()?.routes.some(isBookingStep) ?? false;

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
