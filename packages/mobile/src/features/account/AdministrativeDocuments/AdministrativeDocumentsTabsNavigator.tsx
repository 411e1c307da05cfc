import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { getTabBarOptions } from '@/navigation/getTabBarOptions';
import type { AdministrativeDocumentsParams } from '@/navigation/params';
import { CafDocuments } from './CafDocuments';
import { TaxDocuments } from './TaxDocuments';

const Tabs = createMaterialTopTabNavigator<AdministrativeDocumentsParams>();

export function AdministrativeDocumentsTabsNavigator() {
  return (
    <Tabs.Navigator initialRouteName="TaxDocuments" screenOptions={getTabBarOptions}>
      <Tabs.Screen name="TaxDocuments" component={TaxDocuments} />
      <Tabs.Screen name="CafDocuments" component={CafDocuments} />
    </Tabs.Navigator>
  );
}
