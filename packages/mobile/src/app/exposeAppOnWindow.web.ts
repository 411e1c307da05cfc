import { CommonActions } from '@react-navigation/native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { areLazyScreensLoaded } from '@/app/navigators/loadLazyScreen';
import { actions } from '@/data/store/actions';
import { store } from '@/data/store/store';
import type { ScreenName } from '@/navigation/featureScreens';
import { isSheet } from '@/navigation/isSheet';
import { isTab } from '@/navigation/isTab';
import { navigationRef } from '@/navigation/navigationRef';

const openScreen = (screen: ScreenName, params?: object) => {
  const route = isTab(screen) ? { screen: 'MainTabs', params: { screen, params } } : { screen, params };
  navigationRef.dispatch(
    isSheet(screen) ? CommonActions.navigate(screen, params) : CommonActions.navigate('MainStack', route),
  );
};

type OpenRoute = { name: string; params?: object; state?: OpenRoutes };
type OpenRoutes = { index?: number; routes: OpenRoute[] };

/** The routes in front, each inside the one before. */
const getPath = (open: OpenRoutes | undefined): OpenRoute[] => {
  const route = open?.routes[open.index ?? open.routes.length - 1];
  return route ? [route, ...getPath(route.state)] : [];
};

const windowApp = {
  /** Nothing is left to fetch before a screen opens. */
  areScreensLoaded: areLazyScreensLoaded,
  getRoute: () => navigationRef.getCurrentRoute()?.name,
  /** With these parameters, whichever others it has. */
  isRouteActive: (screen: ScreenName, wanted: Record<string, string> = {}) =>
    getPath(navigationRef.getRootState()).some(({ name, params }) => {
      const given = new Map(Object.entries(params ?? {}));
      return name === screen && Object.entries(wanted).every(([key, value]) => given.get(key) === value);
    }),
  open: openScreen,
  goBack: () => navigationRef.goBack(),
  /** Only texts come into the page from outside, so the appointment is one: "2027-03-02 10:00:00". */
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

/** Through `window.app`, tests and people at the console tell where the app is, and begin anywhere in it. */
export const exposeAppOnWindow = () => {
  window.app = windowApp;
};
