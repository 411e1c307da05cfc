import { accountScreens } from '@/features/account/screens';
import { basketScreens } from '@/features/basket/screens';
import { bookingsScreens } from '@/features/bookings/screens';
import { childcareScreens } from '@/features/childcare/screens';
import { funnelScreens } from '@/features/funnel/screens';
import { homeScreens } from '@/features/home/screens';
import { membershipScreens } from '@/features/membership/screens';
import type { FeatureScreens, GetScreen, ScreenName } from '@/navigation/featureScreens';
import { Placeholder } from './Placeholder';

const SCREENS: FeatureScreens = {
  ...accountScreens,
  ...basketScreens,
  ...bookingsScreens,
  ...childcareScreens,
  ...funnelScreens,
  ...homeScreens,
  ...membershipScreens,
};

const notBuiltYet: GetScreen = () => Placeholder;

export const getScreen = (name: ScreenName) => SCREENS[name] ?? notBuiltYet;
