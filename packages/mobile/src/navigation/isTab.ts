import type { MainTabsParams } from './params';

export const TABS: Record<keyof MainTabsParams, true> = {
  Home: true,
  Messages: true,
  Bookings: true,
  MyAccount: true,
};

/** Tabs are nested: to open one, navigate to `MainTabs`. */
export const isTab = (name: string): name is keyof MainTabsParams => Object.hasOwn(TABS, name);
