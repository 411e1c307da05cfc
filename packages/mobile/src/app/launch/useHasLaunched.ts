import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/navigation/navigationRef';
import { SCREENS } from '@/navigation/screens';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

const hasLaunched = () => {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return route !== undefined && route.name !== SCREENS.LOADER;
};

/** Whether the first screen has replaced the loader. */
export const useHasLaunched = () => useSyncExternalStore(subscribe, hasLaunched);
