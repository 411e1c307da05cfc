import {
  type CompositeNavigationProp,
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { MainNavigatorParams, MainStackParams, MainStackRouteName } from './params';

export type MainStackNavigation = CompositeNavigationProp<
  StackNavigationProp<MainStackParams>,
  NavigationProp<MainNavigatorParams>
>;

export const useMainStackNavigation = () => useNavigation<MainStackNavigation>();

/** Pass the name of the screen's own route to get typed params: `useMainStackRoute<'SignIn'>()`. */
export const useMainStackRoute = <Name extends MainStackRouteName = MainStackRouteName>() =>
  useRoute<RouteProp<MainStackParams, Name>>();
