import { CommonActions } from '@react-navigation/native';
import { getMainStack } from './getMainStack';
import { navigationRef } from './navigationRef';
import { isBookingFunnelScreen } from './screens';

/** Removes the steps of an unfinished booking from the stack. Call it when another booking replaces the basket. */
export const removeFunnelSteps = () => {
  const stack = getMainStack();
  if (stack?.stale !== false) return;
  const routes = stack.routes.filter(({ name }) => !isBookingFunnelScreen(name));
  if (routes.length === stack.routes.length) return;
  const reset = CommonActions.reset({ ...stack, routes, index: routes.length - 1 });
  navigationRef.dispatch({ ...reset, target: stack.key });
};
