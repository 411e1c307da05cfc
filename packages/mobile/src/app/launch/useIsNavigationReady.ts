import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/navigation/navigationRef';

const subscribe = (onChange: () => void) => navigationRef.addListener('ready', onChange);

export const useIsNavigationReady = () => useSyncExternalStore(subscribe, () => navigationRef.isReady());
