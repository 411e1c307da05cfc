import type { FeatureScreens } from '@/navigation/featureScreens';
import { Home } from './Home/Home';
import { NewsfeedArticle } from './NewsfeedArticle/NewsfeedArticle';

export const homeScreens: FeatureScreens = {
  Home: () => Home,
  NewsfeedArticle: () => NewsfeedArticle,
};
