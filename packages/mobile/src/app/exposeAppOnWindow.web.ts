import { CommonActions } from '@react-navigation/native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { areLazyScreensLoaded } from '@/app/navigators/loadLazyScreen';
import { actions } from '@/data/store/actions';
import { store } from '@/data/store/store';
import type { ScreenName } from '@/navigation/featureScreens';
import { navigationRef } from '@/navigation/navigationRef';
import { isSheet, isTab } from '@/navigation/screens';

const openScreen = (screen: ScreenName, params?: object) => {
  const route = isTab(screen) ? { screen: 'MainTabs', params: { screen, params } } : { screen, params };
  navigationRef.dispatch(
    isSheet(screen) ? CommonActions.navigate(screen, params) : CommonActions.navigate('MainStack', route),
  );
};

type OpenRoute = { name: string; params?: object; state?: OpenRoutes };
type OpenRoutes = { index?: number; routes: OpenRoute[] };

/** The focused routes, from the outermost navigator to the innermost. */
const getPath = (open: OpenRoutes | undefined): OpenRoute[] => {
  const route = open?.routes[open.index ?? open.routes.length - 1];
  return route ? [route, ...getPath(route.state)] : [];
};

const windowApp = {
  /** Whether the code of all screens has been loaded. */
  areScreensLoaded: areLazyScreensLoaded,
  getRoute: () => navigationRef.getCurrentRoute()?.name,
  /** Whether the screen is open in front with at least these params. */
  isRouteActive: (screen: ScreenName, expectedParams: Record<string, string> = {}) =>
    getPath(navigationRef.getRootState()).some(({ name, params }) => {
      const actualParams = new Map(Object.entries(params ?? {}));
      return (
        name === screen &&
        Object.entries(expectedParams).every(([key, value]) => actualParams.get(key) === value)
      );
    }),
  open: openScreen,
  goBack: () => navigationRef.goBack(),
  /**
   * The appointment is a text such as "2027-03-02 10:00:00", because browser tests can't pass date objects to the page.
   */
  fillBasket: (choices: Partial<BasketState>, appointment?: string) => {
    const dates = appointment && {
      appointment: { primary: localDateTime(appointment), secondary: [] },
      appointmentDate: localDateTime(appointment).startOf('day'),
    };
    for (const [name, value] of Object.entries({ ...choices, ...dates }))
      store.dispatch(actions.basket.setBasketAttributeValue(name as keyof BasketState, value as never));
  },
  getBasket: () => store.getState().basket,
};

declare global {
  interface Window {
    app?: typeof windowApp;
  }
}

/**
 * Lets tests and the browser's console read the current route, open any screen and fill the basket through
 * `window.app`.
 */
export const exposeAppOnWindow = () => {
  window.app = windowApp;
};
