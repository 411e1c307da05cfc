import type { GetScreen } from '@/navigation/featureScreens';
import { getLazyScreen, type LazyScreenName } from './lazyScreens';

/** Phones hold the whole app. */
export const loadLazyScreen =
  (name: LazyScreenName): GetScreen =>
  () =>
    getLazyScreen(name);

export const fetchLazyScreens = async () => {};

export const areLazyScreensLoaded = () => true;
