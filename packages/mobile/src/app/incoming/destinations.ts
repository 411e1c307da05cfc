import { CommonActions } from '@react-navigation/native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { BookingParams } from '@/data/queries/bookingKeys';
import { canGoBackTo, getMainStack } from '@/navigation/mainStack';
import { navigationRef } from '@/navigation/navigationRef';
import type { BookingNotification, BookingShowParams } from '@/navigation/params';

/** The screen that a link or a push notification opens. */
export type Destination =
  | { screen: 'MainTabs'; params: { screen: 'Home'; params?: { universe: UniverseReference } } }
  | { screen: 'BookingShow'; params: BookingShowParams }
  | { screen: 'CelebrationOrder' | 'BookingStatusDetails'; params: BookingParams }
  | { screen: 'Sponsorship'; params?: undefined };

/** A new object for each call: React Navigation handles the same `params` object only once. */
export const toHome = (): Destination => ({ screen: 'MainTabs', params: { screen: 'Home' } });
export const SPONSORSHIP: Destination = { screen: 'Sponsorship' };

/** Opens the home screen, which then starts a booking in this universe, as if its card had been pressed. */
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

/**
 * Links and push notifications can be forged. The id becomes part of a request path, so reject slashes and dots that
 * would lead to another endpoint.
 */
export const isBookingId = (value: unknown): value is string =>
  typeof value === 'string' && /^[^/\\]+$/.test(value.trim()) && !['.', '..'].includes(value);

/** All screens except the home tab show the customer's own data. */
export const requiresSignIn = ({ screen }: Destination) => screen !== 'MainTabs';

/**
 * Goes back to the screen if it is already open, and closes the sheets above it. A booking that the customer is changing
 * opens again above the change instead. The action targets the main stack directly: with nested params instead, screens
 * with unsaved changes could not ask before they are left.
 */
export const openDestination = ({ screen, params }: Destination) => {
  const pop = screen === 'MainTabs' || canGoBackTo(screen);
  const action = CommonActions.navigate(screen, params, { pop });
  navigationRef.dispatch({ ...action, target: getMainStack()?.key });
};
