import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { translate } from '@tolvik/common/texts/translate';
import { Dimensions, StyleSheet, View } from 'react-native';
import { type Route, TabBarItem, type TabBarItemProps } from 'react-native-tab-view';
import { isIOS } from '@/core/config/device';
import { ignoreStrayTaps } from '@/ui/buttons/ignoreStrayTaps';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { wrapTab } from './wrapTab';

const t = translate('navigation');

const TITLES = {
  TaxDocuments: '.tax_documents',
  CafDocuments: '.caf_documents',
  Upcoming: '.upcoming',
  History: '.history',
  BookingInfos: '.booking_infos',
  BookingMessages: '.booking_messages',
} as const;

const styles = StyleSheet.create({
  bar: { minHeight: 44, backgroundColor: colors.white100, elevation: 1 },
  indicator: { backgroundColor: colors.primary100, height: 3, borderRadius: 1.5 },
  label: { margin: 4, lineHeight: 15.25 },
});

const renderLabel = ({ color, children }: { color: string; children: string }) => (
  // Enlarged more, long labels would not fit side by side.
  <Text.SMMedium centered color={color} maxFontSizeMultiplier={1.5} style={styles.label}>
    {children}
  </Text.SMMedium>
);

type Tab = { route: { name: keyof typeof TITLES } };

const getTabBarOptions = ({ route }: Tab): MaterialTopTabNavigationOptions => ({
  title: t(TITLES[route.name]),
  tabBarActiveTintColor: colors.primary100,
  tabBarInactiveTintColor: colors.ink100,
  tabBarStyle: styles.bar,
  tabBarIndicatorStyle: styles.indicator,
  tabBarLabel: renderLabel,
});

type ItemProps = TabBarItemProps<Route> & { key: string };

const renderTabBarItem = ({ key, onPress, ...item }: ItemProps) => {
  const tab = <TabBarItem key={key} {...item} accessible={!isIOS()} onPress={ignoreStrayTaps(onPress)} />;
  if (!isIOS()) return tab;
  const { labelText, navigationState, route } = item;
  return (
    // iOS has no role for tabs: without a button around it, VoiceOver would read a tab like a text.
    <View
      key={key}
      accessible
      role="button"
      aria-label={labelText}
      aria-selected={route === navigationState.routes[navigationState.index]}
    >
      {tab}
    </View>
  );
};

/** `MaterialTopTabBar` passes this prop on to the tab view, but its type lacks it. */
const tabViewProps = { renderTabBarItem };

const TopTabBar = (props: MaterialTopTabBarProps) => (
  <MaterialTopTabBar
    {...props}
    {...tabViewProps}
    // Used until the bar has measured itself. With a width of 0, the labels would wrap and push the screen down.
    layout={Dimensions.get('window')}
  />
);

/** The props of all navigators with tabs at the top of a screen: `<Tabs.Navigator {...topTabs}>`. */
export const topTabs = { tabBar: TopTabBar, screenOptions: getTabBarOptions, screenLayout: wrapTab };
