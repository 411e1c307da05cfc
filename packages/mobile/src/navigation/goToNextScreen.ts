import { CommonActions } from '@react-navigation/native';
import type { MainStackNavigation } from '@/navigation/hooks';
import type { RouteName } from './params';
import { isTab } from './screens';

/** After a sign-in or sign-up, returns to the screen that required it, or opens the home screen. */
export const goToNextScreen = (navigation: MainStackNavigation, nextScreen: RouteName = 'Home') => {
  if (isTab(nextScreen)) navigation.navigate('MainTabs', { screen: nextScreen }, { pop: true });
  // `merge` keeps the params that the screen was opened with.
  else navigation.dispatch(CommonActions.navigate(nextScreen, undefined, { pop: true, merge: true }));
};
