import { CommonActions } from '@react-navigation/native';
import type { Booking } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import type { MainTabsParams } from './params';
import { SCREENS } from './screens';

type BookingReference = Pick<Booking, 'public_id' | 'type'>;

/** A route whose nested navigator starts on the given tab, without its previous state. */
const createTabRoute = (name: string, tab: string, params?: object, tabParams?: object) => ({
  name,
  params,
  state: { routes: [{ name: tab, params: tabParams }] },
});

const mainTabs = (tab: keyof MainTabsParams, tabParams?: object) =>
  createTabRoute(SCREENS.MAIN_TABS, tab, undefined, tabParams);

const bookingShow = (booking: BookingReference, tab: string) =>
  createTabRoute(SCREENS.BOOKING_SHOW, tab, toBookingParams(booking));

const resetTo = (...routes: { name: string; params?: object }[]) =>
  CommonActions.reset({ index: routes.length - 1, routes });

export const resetNavigationToHome = () => resetTo(mainTabs('Home'));

/** Restarts a booking in the universe of the basket. */
export const resetNavigationToLocationSelection = () =>
  resetTo(mainTabs('Home'), { name: SCREENS.LOCATION_SELECTION });

export const resetNavigationToBookingShow = (booking: BookingReference) =>
  resetTo(mainTabs('Bookings'), bookingShow(booking, SCREENS.BOOKING_INFOS));

/** The back button leads to the first tab. */
export const resetNavigationToCancelledBooking = (booking: BookingReference) =>
  resetTo({ name: SCREENS.MAIN_TABS }, bookingShow(booking, SCREENS.BOOKING_INFOS));

export const resetOrderModificationFormAction = (order: BookingReference) =>
  resetTo(mainTabs('Bookings'), bookingShow(order, SCREENS.BOOKING_MESSAGES));

export const resetNavigationToItcWebView = (booking: Booking) =>
  resetTo(mainTabs('Bookings'), bookingShow(booking, SCREENS.BOOKING_INFOS), {
    name: SCREENS.INSTANT_TAX_CREDIT_WEBVIEW,
    params: { booking },
  });

export const resetNavigationToAccountScreen = (navigationParams?: MainTabsParams['MyAccount']) =>
  resetTo(mainTabs('MyAccount', navigationParams));

/** Leaves the booking funnel and opens the first tab. */
export const resetPotentialCreationFormAction = resetTo({ name: SCREENS.MAIN_TABS });
