import { CommonActions } from '@react-navigation/native';
import { getMainStack } from './getMainStack';
import { navigationRef } from './navigationRef';

/** Removes the steps of a booking or a change from the stack, because it is done or another one replaces it. */
export const removeSteps = (isStep: (routeName: string, index: number) => boolean) => {
  const stack = getMainStack();
  if (stack?.stale !== false) return;
  const others = stack.routes.filter(({ name }, index) => !isStep(name, index));
  if (others.length === stack.routes.length) return;
  // A push may have opened a booking both below and above the steps.
  const routes = others.filter(({ name }, index) => name !== others[index + 1]?.name);
  const reset = CommonActions.reset({ ...stack, routes, index: routes.length - 1 });
  navigationRef.dispatch({ ...reset, target: stack.key });
};
