import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type Route, TabBarItem, type TabBarItemProps } from 'react-native-tab-view';
import { ignoreStrayTaps } from '@/ui/buttons/ignoreStrayTaps';

type ItemProps = TabBarItemProps<Route> & { key: string };

const renderTabBarItem = ({ key, onPress, ...item }: ItemProps) => (
  <TabBarItem key={key} {...item} onPress={ignoreStrayTaps(onPress)} />
);

/** `MaterialTopTabBar` passes this prop on to the tab view, but its type lacks it. */
const tabViewProps = { renderTabBarItem };

/** The tab bar at the top of a screen. Its tabs ignore stray taps, as all buttons do. */
export const TopTabBar = (props: MaterialTopTabBarProps) => (
  <MaterialTopTabBar {...props} {...tabViewProps} />
);
