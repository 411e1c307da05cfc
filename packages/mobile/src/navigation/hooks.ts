import {
  type CompositeNavigationProp,
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { MainNavigatorParams, MainStackParams, MainStackRouteName } from './params';

export type MainStackNavigation = CompositeNavigationProp<
  StackNavigationProp<MainStackParams>,
  NavigationProp<MainNavigatorParams>
>;

/**
 * Returns a function to call when a response arrives. It tells whether the screen is still mounted and focused:
 * meanwhile, a push notification may have opened another screen or another booking.
 */
export const useIsStillFocused = () => {
  const navigation = useNavigation();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current && navigation.isFocused(), [navigation]);
};

/** The methods that open or close screens. */
const MOVES = new Set<unknown>([
  'navigate',
  'push',
  'replace',
  'pop',
  'popTo',
  'popToTop',
  'goBack',
  'reset',
  'dispatch',
] satisfies (keyof MainStackNavigation)[]);

/**
 * Only the screen in front can open or close screens. When a response arrives late, the customer may have gone elsewhere,
 * or a push notification may have opened another booking: they stay there. To navigate anyway, use `navigationRef`.
 */
export const useMainStackNavigation = () => {
  const navigation = useNavigation<MainStackNavigation>();
  const isStillFocused = useIsStillFocused();
  return useMemo(
    () =>
      new Proxy(navigation, {
        get: (target, name) => {
          const member = Reflect.get(target, name);
          if (!MOVES.has(name)) return member;
          // Check this in the call, because a component may pass the method on during its first render.
          return (...args: unknown[]) => (isStillFocused() ? member(...args) : undefined);
        },
      }),
    [navigation, isStillFocused],
  );
};

/** Pass the name of the screen's own route to get typed params: `useMainStackRoute<'SignIn'>()`. */
export const useMainStackRoute = <Name extends MainStackRouteName = MainStackRouteName>() =>
  useRoute<RouteProp<MainStackParams, Name>>();
