import type { GetScreen } from '@/navigation/featureScreens';
import { getLazyScreen, type LazyScreenName } from './lazyScreens';

/** The app on phones contains the code of all screens: there is nothing to load. */
export const loadLazyScreen =
  (name: LazyScreenName): GetScreen =>
  () =>
    getLazyScreen(name);

export const fetchLazyScreens = async () => {};

export const areLazyScreensLoaded = () => true;
