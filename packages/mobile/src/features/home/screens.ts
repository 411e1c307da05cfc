/*
 * Maps the names of the home screens to functions that return their components.
 */
import type { FeatureScreens } from '@/navigation/featureScreens';
import { Home } from './Home/Home';
import { NewsfeedArticle } from './NewsfeedArticle/NewsfeedArticle';

export const homeScreens = {
  Home: () => Home,
  NewsfeedArticle: () => NewsfeedArticle,
} satisfies FeatureScreens;
