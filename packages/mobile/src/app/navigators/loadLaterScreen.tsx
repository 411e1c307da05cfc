import type { GetScreen } from '@/navigation/featureScreens';
import { getLaterScreen, type LaterScreenName } from './laterScreens';

/** Phones hold the whole app. */
export const loadLaterScreen =
  (name: LaterScreenName): GetScreen =>
  () =>
    getLaterScreen(name);

export const fetchLaterScreens = async () => {};

export const hasLaterScreens = () => true;
