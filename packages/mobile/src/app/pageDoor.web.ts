import { CommonActions } from '@react-navigation/native';
import type { BasketState } from '@tolvik/common/bookings/basketState';
import { actions } from '@/data/store/actions';
import { store } from '@/data/store/store';
import type { ScreenName } from '@/navigation/featureScreens';
import { navigationRef } from '@/navigation/navigationRef';
import type { MainNavigatorParams, MainTabsParams } from '@/navigation/params';

const TABS: Record<keyof MainTabsParams, true> = {
  Home: true,
  Messages: true,
  Bookings: true,
  MyAccount: true,
};
const SHEETS: Record<Exclude<keyof MainNavigatorParams, 'MainStack'>, true> = {
  MembershipPaywall: true,
  CleaningPrestationDetails: true,
  PrestationDetailsModal: true,
};

const openScreen = (screen: ScreenName, params?: object) => {
  const route = screen in TABS ? { screen: 'MainTabs', params: { screen, params } } : { screen, params };
  navigationRef.dispatch(
    screen in SHEETS ? CommonActions.navigate(screen, params) : CommonActions.navigate('MainStack', route),
  );
};

type OpenRoutes = { index?: number; routes: { name: string; state?: OpenRoutes }[] };

/** The routes in front, each inside the one before. */
const getPath = (open: OpenRoutes | undefined): string[] => {
  const route = open?.routes[open.index ?? open.routes.length - 1];
  return route ? [route.name, ...getPath(route.state)] : [];
};

const door = {
  getRoute: () => navigationRef.getCurrentRoute()?.name,
  isInFront: (screen: ScreenName) => getPath(navigationRef.getRootState()).includes(screen),
  open: openScreen,
  fillBasket: (choices: Partial<BasketState>) => {
    for (const [name, value] of Object.entries(choices))
      store.dispatch(actions.basket.setBasketAttributeValue(name as keyof BasketState, value as never));
  },
  getBasket: () => store.getState().basket,
};

declare global {
  interface Window {
    app?: typeof door;
  }
}

/** Through `window.app`, tests and people at the console tell where the app is, and begin anywhere in it. */
export const openPageDoor = () => {
  window.app = door;
};
