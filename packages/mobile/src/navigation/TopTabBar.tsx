import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type Route, TabBarItem, type TabBarItemProps } from 'react-native-tab-view';
import { ignoreStrayTaps } from '@/ui/buttons/ignoreStrayTaps';

type ItemProps = TabBarItemProps<Route> & { key: string };

const renderTabBarItem = ({ key, onPress, ...item }: ItemProps) => (
  <TabBarItem key={key} {...item} onPress={ignoreStrayTaps(onPress)} />
);

/** Handed on to the bar of the tab view, though the navigator's own type doesn't know it. */
const tabViewProps = { renderTabBarItem };

/** The tabs at the top of a screen. */
export const TopTabBar = (props: MaterialTopTabBarProps) => (
  <MaterialTopTabBar {...props} {...tabViewProps} />
);
