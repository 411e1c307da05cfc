import { type ComponentType, lazy, Suspense } from 'react';
import type { GetScreen } from '@/navigation/featureScreens';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import type { LaterScreenName } from './laterScreens';

type LaterScreens = typeof import('./laterScreens');

const RETRY_MS = 2000;

let fetched: LaterScreens | undefined;

export const hasLaterScreens = () => fetched !== undefined;

/** Browsers begin with less code, and fetch the rest once the first screen is drawn, again and again if they must. */
export const fetchLaterScreens = async (): Promise<LaterScreens> => {
  try {
    fetched ??= await import('./laterScreens');
    return fetched;
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return fetchLaterScreens();
  }
};

const createScreen = (name: LaterScreenName) => {
  if (fetched) return fetched.getLaterScreen(name);
  const Screen = lazy(async () => ({ default: (await fetchLaterScreens()).getLaterScreen(name) }));
  return () => (
    <Suspense fallback={<ScreenLoader />}>
      <Screen />
    </Suspense>
  );
};

/** An open screen stays the same one when the code has come. */
const screens = new Map<LaterScreenName, ComponentType>();

export const loadLaterScreen =
  (name: LaterScreenName): GetScreen =>
  () => {
    const screen = screens.get(name) ?? createScreen(name);
    screens.set(name, screen);
    return screen;
  };
