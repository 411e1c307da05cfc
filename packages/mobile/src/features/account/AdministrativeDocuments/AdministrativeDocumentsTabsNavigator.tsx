import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { getTabBarOptions } from '@/navigation/getTabBarOptions';
import type { AdministrativeDocumentsParams } from '@/navigation/params';
import { TopTabBar } from '@/navigation/TopTabBar';
import { wrapTab } from '@/navigation/wrapTab';
import { CafDocuments } from './CafDocuments';
import { TaxDocuments } from './TaxDocuments';

const Tabs = createMaterialTopTabNavigator<AdministrativeDocumentsParams>();

/** Mounts both tabs at the same time, so that they share one request. */
const PRELOAD_NEXT_TAB = { lazyPreloadDistance: 1 };

export function AdministrativeDocumentsTabsNavigator() {
  return (
    <Tabs.Navigator
      initialRouteName="TaxDocuments"
      screenLayout={wrapTab}
      tabBar={TopTabBar}
      screenOptions={getTabBarOptions}
    >
      <Tabs.Screen name="TaxDocuments" component={TaxDocuments} options={PRELOAD_NEXT_TAB} />
      <Tabs.Screen name="CafDocuments" component={CafDocuments} />
    </Tabs.Navigator>
  );
}
