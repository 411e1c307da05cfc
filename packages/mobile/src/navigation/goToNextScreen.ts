import { CommonActions } from '@react-navigation/native';
import type { MainStackNavigation } from '@/navigation/hooks';
import { isTab } from './isTab';

/** Takes a customer with an account to the step that asked for one, else home. A step that is still open is gone back to. */
export const goToNextScreen = (navigation: MainStackNavigation, nextScreen = 'Home') => {
  if (isTab(nextScreen)) navigation.navigate('MainTabs', { screen: nextScreen }, { pop: true });
  // Merged, the step keeps the parameters that it was opened with.
  else navigation.dispatch(CommonActions.navigate(nextScreen, undefined, { pop: true, merge: true }));
};
