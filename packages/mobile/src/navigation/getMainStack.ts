import { navigationRef } from './navigationRef';

/** The navigation state of the main stack, without the sheets above it. */
export const getMainStack = () =>
  navigationRef.getRootState()?.routes.find(({ name }) => name === 'MainStack')?.state;
