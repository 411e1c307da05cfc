import { accountScreens } from '@/features/account/screens';
import { basketScreens } from '@/features/basket/screens';
import { bookingsScreens } from '@/features/bookings/screens';
import { childcareScreens } from '@/features/childcare/screens';
import { funnelScreens } from '@/features/funnel/screens';
import type { homeScreens } from '@/features/home/screens';
import { membershipScreens } from '@/features/membership/screens';
import type { GetScreen, ScreenName } from '@/navigation/featureScreens';

/** The screens that belong to no feature. */
export type AppScreenName = 'Diagnostic' | 'Loader' | 'MainTabs';

export type LazyScreenName = Exclude<ScreenName, AppScreenName | keyof typeof homeScreens>;

const SCREENS: Record<LazyScreenName, GetScreen> = {
  ...accountScreens,
  ...basketScreens,
  ...bookingsScreens,
  ...childcareScreens,
  ...funnelScreens,
  ...membershipScreens,
};

/** The launch does not need these screens, so browsers load this module later. */
export const getLazyScreen = (name: LazyScreenName) => SCREENS[name]();
