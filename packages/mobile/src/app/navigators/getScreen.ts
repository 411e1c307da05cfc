import { homeScreens } from '@/features/home/screens';
import type { GetScreen } from '@/navigation/featureScreens';
import type { LazyScreenName } from './lazyScreens';
import { loadLazyScreen } from './loadLazyScreen';

type HomeScreenName = keyof typeof homeScreens;

const isHomeScreen = (name: HomeScreenName | LazyScreenName): name is HomeScreenName => name in homeScreens;

/** The home screen is available at once. Browsers load the code of the other screens later. */
export const getScreen = (name: HomeScreenName | LazyScreenName): GetScreen =>
  isHomeScreen(name) ? homeScreens[name] : loadLazyScreen(name);
