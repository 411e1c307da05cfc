import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { resetNavigationToHome } from './resets';
import { isBookingFunnelScreen, isPauseScreen } from './screens';

/** The navigation state of the main stack, without the sheets above it. */
export const getMainStack = () =>
  navigationRef.getRootState()?.routes.find(({ name }) => name === 'MainStack')?.state;

/** False if the customer would lose the steps of an unfinished booking, change or pause above the screen. */
export const canGoBackTo = (routeName: string) => {
  const routes = getMainStack()?.routes ?? [];
  const index = routes.findLastIndex(({ name }) => name === routeName);
  return !routes.slice(index + 1).some(({ name }) => isBookingFunnelScreen(name) || isPauseScreen(name));
};

/** Closes screens anywhere in the stack, such as the steps of a booking that another one replaces. */
export const closeScreens = (shouldClose: (routeName: string) => boolean) => {
  const stack = getMainStack();
  if (stack?.stale !== false) return;
  const others = stack.routes.filter(({ name }) => !shouldClose(name));
  if (others.length === stack.routes.length) return;
  // A push may have opened a booking both below and above the closed screens.
  const routes = others.filter(({ name }, index) => name !== others[index + 1]?.name);
  const reset = CommonActions.reset({ ...stack, routes, index: routes.length - 1 });
  navigationRef.dispatch({ ...reset, target: stack.key });
};

/** For the end of a flow. A reset alone would leave a sheet that is open above the main stack. */
export const closeSheetsAndReset = (reset: ReturnType<typeof resetNavigationToHome>) => {
  navigationRef.navigate('MainStack', undefined, { pop: true });
  navigationRef.dispatch(reset);
};
