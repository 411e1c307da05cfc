/*
 * Renders the details of one booking on their own, inside a navigation container but without a
 * navigator. The marketplace and the store belong to the current test's phone, so a phone has to
 * be opened first. The booking is returned so that a test can compare the screen with its data.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { BookingInfos } from '@/features/bookings/BookingShow/BookingInfos/BookingInfos';
import { BookingShowTabsContext } from '@/features/bookings/BookingShow/BookingShowTabsContext';
import { navigationRef } from '@/navigation/navigationRef';
import type { BookingShowParams } from '@/navigation/params';
import { ToastContextProvider } from '@/ui/toasts/ToastContextProvider';
import { marketplace, store } from './phone';
import { withProviders } from './withProviders';

/** Renders Camille's latest booking of a universe, after triggering events on it. */
export const openBooking = async (
  universe: UniverseReference,
  events?: string[],
  params?: Pick<BookingShowParams, 'notification'>,
) => {
  // Comes before the rendering, so that the first render already gets the booking as the events
  // left it.
  const booking = findBooking(marketplace, universe, events);
  await render(
    <ToastContextProvider>
      <NavigationContainer ref={navigationRef}>
        <BookingShowTabsContext value={{ ...booking, ...params }}>
          <BookingInfos />
        </BookingShowTabsContext>
      </NavigationContainer>
    </ToastContextProvider>,
    withProviders(store),
  );
  return booking;
};
