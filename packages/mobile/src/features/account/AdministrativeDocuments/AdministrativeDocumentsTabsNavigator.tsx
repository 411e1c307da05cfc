import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { getTabBarOptions } from '@/navigation/getTabBarOptions';
import { layOutTab } from '@/navigation/layOutTab';
import type { AdministrativeDocumentsParams } from '@/navigation/params';
import { CafDocuments } from './CafDocuments';
import { TaxDocuments } from './TaxDocuments';

const Tabs = createMaterialTopTabNavigator<AdministrativeDocumentsParams>();

/** Both tabs ask at the same moment, so that one request serves them. */
const PRELOAD_NEXT_TAB = { lazyPreloadDistance: 1 };

export function AdministrativeDocumentsTabsNavigator() {
  return (
    <Tabs.Navigator initialRouteName="TaxDocuments" screenLayout={layOutTab} screenOptions={getTabBarOptions}>
      <Tabs.Screen name="TaxDocuments" component={TaxDocuments} options={PRELOAD_NEXT_TAB} />
      <Tabs.Screen name="CafDocuments" component={CafDocuments} />
    </Tabs.Navigator>
  );
}
