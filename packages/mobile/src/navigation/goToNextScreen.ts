import { CommonActions } from '@react-navigation/native';
import type { MainStackNavigation } from '@/navigation/hooks';
import type { MainTabsParams } from '@/navigation/params';

const TABS: Record<keyof MainTabsParams, true> = {
  Home: true,
  Messages: true,
  Bookings: true,
  MyAccount: true,
};

const isTab = (name: string): name is keyof MainTabsParams => Object.hasOwn(TABS, name);

/** Takes a customer with an account to the step that asked for one, else home. A step that is still open is gone back to. */
export const goToNextScreen = (navigation: MainStackNavigation, nextScreen = 'Home') => {
  if (isTab(nextScreen)) navigation.navigate('MainTabs', { screen: nextScreen }, { pop: true });
  // Merged, the step keeps the parameters that it was opened with.
  else navigation.dispatch(CommonActions.navigate(nextScreen, undefined, { pop: true, merge: true }));
};
