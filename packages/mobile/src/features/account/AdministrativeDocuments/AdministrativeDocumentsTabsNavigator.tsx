import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { AdministrativeDocumentsParams } from '@/navigation/params';
import { topTabs } from '@/navigation/topTabs';
import { CafDocuments } from './CafDocuments';
import { TaxDocuments } from './TaxDocuments';

const Tabs = createMaterialTopTabNavigator<AdministrativeDocumentsParams>();

/** Mounts both tabs at the same time, so that they share one request. */
const PRELOAD_NEXT_TAB = { lazyPreloadDistance: 1 };

export function AdministrativeDocumentsTabsNavigator() {
  return (
    <Tabs.Navigator {...topTabs} initialRouteName="TaxDocuments">
      <Tabs.Screen name="TaxDocuments" component={TaxDocuments} options={PRELOAD_NEXT_TAB} />
      <Tabs.Screen name="CafDocuments" component={CafDocuments} />
    </Tabs.Navigator>
  );
}
