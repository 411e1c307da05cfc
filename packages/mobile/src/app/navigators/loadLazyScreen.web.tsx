import { type ComponentType, lazy, Suspense } from 'react';
import type { GetScreen } from '@/navigation/featureScreens';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import type { LazyScreenName } from './lazyScreens';

type LazyScreens = typeof import('./lazyScreens');

const RETRY_MS = 2000;

let fetched: LazyScreens | undefined;

export const areLazyScreensLoaded = () => fetched !== undefined;

/** Browsers begin with less code, and fetch the rest once the first screen is drawn, again and again if they must. */
export const fetchLazyScreens = async (): Promise<LazyScreens> => {
  try {
    fetched ??= await import('./lazyScreens');
    return fetched;
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return fetchLazyScreens();
  }
};

const createScreen = (name: LazyScreenName) => {
  if (fetched) return fetched.getLazyScreen(name);
  const Screen = lazy(async () => ({ default: (await fetchLazyScreens()).getLazyScreen(name) }));
  return () => (
    <Suspense fallback={<ScreenLoader />}>
      <Screen />
    </Suspense>
  );
};

/** An open screen stays the same one when the code has come. */
const screens = new Map<LazyScreenName, ComponentType>();

export const loadLazyScreen =
  (name: LazyScreenName): GetScreen =>
  () => {
    const screen = screens.get(name) ?? createScreen(name);
    screens.set(name, screen);
    return screen;
  };
