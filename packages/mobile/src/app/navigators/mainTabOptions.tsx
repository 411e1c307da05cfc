import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { getTitle } from '@/app/headers/getTitle';
import { getStandardHeaderOptions } from '@/app/headers/headerStyles';
import { isSmallDevice } from '@/core/config/device';
import type { MainTabsParams } from '@/navigation/params';
import { ignoreStrayTaps } from '@/ui/buttons/ignoreStrayTaps';
import { colors } from '@/ui/tokens/colors';
import { StandardText } from '@/ui/typography/StandardText';
import { MessagesIcon } from './MessagesIcon';
import { TabBarIcon } from './TabBarIcon';

const t = translate('navigation.tabs');

const ITEM_HEIGHT = 56;
const BORDER_WIDTH = 1;

type TabName = keyof MainTabsParams;

const TABS = {
  Home: { icon: 'booking-plus', label: '.home' },
  Messages: { icon: 'messages-filled', label: '.messages' },
  Bookings: { icon: 'calendar-filled', label: '.bookings' },
  MyAccount: { icon: 'account-profile-filled', label: '.my_account' },
} as const satisfies Record<TabName, { icon: string; label: string }>;

export const bottomTabBarLabelColor = (focused: boolean) => (focused ? colors.ink100 : colors.ink50);

const withMainTabsBackNavigationOptions = ({ name }: { name: TabName }): BottomTabNavigationOptions =>
  name === 'Home'
    ? { headerShown: false }
    : getStandardHeaderOptions({ title: getTitle({ screenName: name }) });

/** `bottomInset` keeps the tabs above the home indicator or the buttons of the system. */
export const getMainTabOptions =
  (bottomInset: number) =>
  ({ route }: { route: { name: TabName } }): BottomTabNavigationOptions => ({
    ...withMainTabsBackNavigationOptions(route),
    tabBarActiveTintColor: colors.primary100,
    tabBarInactiveTintColor: colors.ink50,
    tabBarItemStyle: styles.item,
    tabBarIconStyle: styles.icon,
    tabBarStyle: [styles.bar, { height: ITEM_HEIGHT + BORDER_WIDTH + bottomInset }],
    tabBarButton: ({ onPress, ...button }) => (
      <PlatformPressable {...button} onPress={onPress && ignoreStrayTaps(onPress)} />
    ),
    tabBarIcon: ({ focused }) =>
      route.name === 'Messages' ? (
        <MessagesIcon focused={focused} />
      ) : (
        <TabBarIcon name={TABS[route.name].icon} focused={focused} />
      ),
    tabBarLabel: ({ focused }) => (
      <View style={styles.label}>
        <StandardText
          numberOfLines={1}
          maxFontSizeMultiplier={1.4}
          fontWeight="medium"
          fontSize={isSmallDevice() ? 9 : 10}
          color={bottomTabBarLabelColor(focused)}
        >
          {t(TABS[route.name].label)}
        </StandardText>
      </View>
    ),
  });

const styles = StyleSheet.create({
  item: { backgroundColor: 'transparent', justifyContent: 'center', height: ITEM_HEIGHT },
  // The height of the icon and of the label below it.
  icon: { height: 40 },
  bar: { backgroundColor: colors.background, borderTopWidth: BORDER_WIDTH, borderTopColor: colors.ink20 },
  label: {
    // Without `top`, phones leave out the padding of the tab.
    top: 5,
    paddingTop: 20,
    position: 'absolute',
    flexDirection: 'column',
    justifyContent: 'center',
    alignItems: 'center',
  },
});
