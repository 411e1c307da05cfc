/*
 * Combines the library's stack routing with a minimal view. The router keeps the history and
 * handles the actions, while the component draws one route from it. Covered screens are not
 * mounted, so queries cannot find their texts.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationState,
  type ParamListBase,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  NavigationState,
  object,
  EventMapBase,
  unknown
>;

function PlainNavigator(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const current = state.routes[state.index];
  // Draws nothing if the index points at no route.
  return <NavigationContent>{current && descriptors[current.key]?.render()}</NavigationContent>;
}

/** A stack navigator without headers and animations. It only renders the current screen. */
export const createPlainStack = createNavigatorFactory(PlainNavigator);
