import { navigationRef } from './navigationRef';
import type { resetNavigationToHome } from './resets';

/** Ends a flow, whatever is in front: what opened over it meanwhile, such as a sheet, goes with it. */
export const closeSheetsAndReset = (reset: ReturnType<typeof resetNavigationToHome>) => {
  navigationRef.navigate('MainStack', undefined, { pop: true });
  navigationRef.dispatch(reset);
};
