import { getMainStack } from './getMainStack';
import { isBookingFunnelScreen, isPauseScreen } from './screens';

/** False if the customer would lose the steps of an unfinished booking, change or pause above the screen. */
export const canGoBackTo = (routeName: string) => {
  const routes = getMainStack()?.routes ?? [];
  const index = routes.findLastIndex(({ name }) => name === routeName);
  return !routes.slice(index + 1).some(({ name }) => isBookingFunnelScreen(name) || isPauseScreen(name));
};
