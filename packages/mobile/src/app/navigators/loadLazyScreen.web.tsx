import { type ComponentType, lazy, Suspense } from 'react';
import type { GetScreen } from '@/navigation/featureScreens';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import type { LazyScreenName } from './lazyScreens';

type LazyScreens = typeof import('./lazyScreens');

const RETRY_MS = 2000;

let loaded: LazyScreens | undefined;

export const areLazyScreensLoaded = () => loaded !== undefined;

/** Loads the code of the screens that are not in the initial bundle. Retries until it succeeds. */
export const fetchLazyScreens = async (): Promise<LazyScreens> => {
  try {
    loaded ??= await import('./lazyScreens');
    return loaded;
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return fetchLazyScreens();
  }
};

const createScreen = (name: LazyScreenName) => {
  if (loaded) return loaded.getLazyScreen(name);
  const Screen = lazy(async () => ({ default: (await fetchLazyScreens()).getLazyScreen(name) }));
  return () => (
    <Suspense fallback={<ScreenLoader />}>
      <Screen />
    </Suspense>
  );
};

/** Cached, so that an open screen is not remounted once the code has loaded. */
const screens = new Map<LazyScreenName, ComponentType>();

export const loadLazyScreen =
  (name: LazyScreenName): GetScreen =>
  () => {
    const screen = screens.get(name) ?? createScreen(name);
    screens.set(name, screen);
    return screen;
  };
