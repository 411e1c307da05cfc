import { navigationRef } from './navigationRef';
import type { resetNavigationToHome } from './resets';

/** For the end of a flow. A reset alone would leave a sheet that is open above the main stack. */
export const closeSheetsAndReset = (reset: ReturnType<typeof resetNavigationToHome>) => {
  navigationRef.navigate('MainStack', undefined, { pop: true });
  navigationRef.dispatch(reset);
};
