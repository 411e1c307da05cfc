import { homeScreens } from '@/features/home/screens';
import type { GetScreen } from '@/navigation/featureScreens';
import type { LaterScreenName } from './laterScreens';
import { loadLaterScreen } from './loadLaterScreen';

type HomeScreenName = keyof typeof homeScreens;

const isHomeScreen = (name: HomeScreenName | LaterScreenName): name is HomeScreenName => name in homeScreens;

/** The home screen is there at once, whatever a browser still has to fetch. */
export const getScreen = (name: HomeScreenName | LaterScreenName): GetScreen =>
  isHomeScreen(name) ? homeScreens[name] : loadLaterScreen(name);
