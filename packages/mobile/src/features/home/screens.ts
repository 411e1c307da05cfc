import type { FeatureScreens } from '@/navigation/featureScreens';
import { Home } from './Home/Home';

export const homeScreens: FeatureScreens = {
  Home: () => Home,
};
