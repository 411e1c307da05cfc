import { CommonActions } from '@react-navigation/native';
import type { Booking } from '@tolvik/common/bookings/types';
import { toBookingParams } from '@/data/queries/bookingKeys';
import type { BookingShowTabsParams, MainStackRouteName, MainTabsParams } from './params';

type BookingReference = Pick<Booking, 'public_id' | 'type'>;

/** A route whose nested navigator starts on the given tab, without its previous state. */
const createTabRoute = (name: MainStackRouteName, tab: string, params?: object, tabParams?: object) => ({
  name,
  params,
  state: { routes: [{ name: tab, params: tabParams }] },
});

const mainTabs = (tab: keyof MainTabsParams, tabParams?: object) =>
  createTabRoute('MainTabs', tab, undefined, tabParams);

const bookingShow = (booking: BookingReference, tab: keyof BookingShowTabsParams) =>
  createTabRoute('BookingShow', tab, toBookingParams(booking));

const resetTo = (...routes: { name: MainStackRouteName; params?: object }[]) =>
  CommonActions.reset({ index: routes.length - 1, routes });

export const resetNavigationToHome = () => resetTo(mainTabs('Home'));

/** Restarts a booking in the universe of the basket. */
export const resetNavigationToLocationSelection = () =>
  resetTo(mainTabs('Home'), { name: 'LocationSelection' });

export const resetNavigationToBookingShow = (booking: BookingReference) =>
  resetTo(mainTabs('Bookings'), bookingShow(booking, 'BookingInfos'));

/** The back button leads to the first tab. */
export const resetNavigationToCancelledBooking = (booking: BookingReference) =>
  resetTo({ name: 'MainTabs' }, bookingShow(booking, 'BookingInfos'));

export const resetOrderModificationFormAction = (order: BookingReference) =>
  resetTo(mainTabs('Bookings'), bookingShow(order, 'BookingMessages'));

export const resetNavigationToItcWebView = (booking: Booking) =>
  resetTo(mainTabs('Bookings'), bookingShow(booking, 'BookingInfos'), {
    name: 'InstantTaxCreditWebview',
    params: { booking },
  });

export const resetNavigationToAccountScreen = (navigationParams?: MainTabsParams['MyAccount']) =>
  resetTo(mainTabs('MyAccount', navigationParams));

/** Leaves the booking funnel and opens the first tab. */
export const resetPotentialCreationFormAction = resetTo({ name: 'MainTabs' });
