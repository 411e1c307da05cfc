import { CommonActions } from '@react-navigation/native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { BookingParams } from '@/data/queries/bookingKeys';
import { getMainStack } from '@/navigation/getMainStack';
import { navigationRef } from '@/navigation/navigationRef';
import type { BookingNotification, BookingShowParams } from '@/navigation/params';

/** Where a link or a push leads. */
export type Destination =
  | { screen: 'MainTabs'; params: { screen: 'Home'; params?: { universe: UniverseReference } } }
  | { screen: 'BookingShow'; params: BookingShowParams }
  | { screen: 'CelebrationOrder' | 'BookingStatusDetails'; params: BookingParams }
  | { screen: 'Sponsorship'; params?: undefined };

/** Made anew each time: the navigation follows the same parameters only once. */
export const toHome = (): Destination => ({ screen: 'MainTabs', params: { screen: 'Home' } });
export const SPONSORSHIP: Destination = { screen: 'Sponsorship' };

/** The home screen begins a booking of this universe, as if its card had been pressed. */
export const toUniverse = (universe: UniverseReference): Destination => ({
  screen: 'MainTabs',
  params: { screen: 'Home', params: { universe } },
});

export const toMessages = (booking: BookingParams): Destination => ({
  screen: 'BookingShow',
  params: { screen: 'BookingMessages', ...booking },
});

export const toInfos = (booking: BookingParams, notification?: BookingNotification): Destination => ({
  screen: 'BookingShow',
  params: { screen: 'BookingInfos', ...booking, ...(notification && { notification }) },
});

export const toCelebration = (params: BookingParams): Destination => ({ screen: 'CelebrationOrder', params });

export const toStatusDetails = (params: BookingParams): Destination => ({
  screen: 'BookingStatusDetails',
  params,
});

/** Everything but the home tab shows what belongs to a customer. */
export const isForCustomers = ({ screen }: Destination) => screen !== 'MainTabs';

/**
 * Goes back to the screen if it is open already, and closes the sheets above it. The stack of screens gets
 * the action itself: handed over as a parameter, it would pass by screens that ask before they are left.
 */
export const openDestination = ({ screen, params }: Destination) => {
  const action = CommonActions.navigate(screen, params, { pop: true });
  navigationRef.dispatch({ ...action, target: getMainStack()?.key });
};
