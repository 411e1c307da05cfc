import { accountScreens } from '@/features/account/screens';
import { basketScreens } from '@/features/basket/screens';
import { bookingsScreens } from '@/features/bookings/screens';
import { childcareScreens } from '@/features/childcare/screens';
import { funnelScreens } from '@/features/funnel/screens';
import { homeScreens } from '@/features/home/screens';
import { membershipScreens } from '@/features/membership/screens';
import type { GetScreen, ScreenName } from '@/navigation/featureScreens';

/** The screens that belong to no feature. */
export type AppScreenName = 'Diagnostic' | 'Loader' | 'MainTabs';

type FeatureScreenName = Exclude<ScreenName, AppScreenName>;

const SCREENS: Record<FeatureScreenName, GetScreen> = {
  ...accountScreens,
  ...basketScreens,
  ...bookingsScreens,
  ...childcareScreens,
  ...funnelScreens,
  ...homeScreens,
  ...membershipScreens,
};

export const getScreen = (name: FeatureScreenName) => SCREENS[name];
