import { navigationRef } from './navigationRef';

/** The stack of screens, without the sheets that open over it. */
export const getMainStack = () =>
  navigationRef.getRootState()?.routes.find(({ name }) => name === 'MainStack')?.state;
