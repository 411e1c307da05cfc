import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { Dimensions, View } from 'react-native';
import { type Route, TabBarItem, type TabBarItemProps } from 'react-native-tab-view';
import { isIOS } from '@/core/config/device';
import { ignoreStrayTaps } from '@/ui/buttons/ignoreStrayTaps';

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

/** The tab bar at the top of a screen. Its tabs ignore stray taps, as all buttons do. */
export const TopTabBar = (props: MaterialTopTabBarProps) => (
  <MaterialTopTabBar
    {...props}
    {...tabViewProps}
    // Until the bar has measured itself. With a width of 0, the labels would wrap and push the screen down.
    layout={Dimensions.get('window')}
  />
);
