import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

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

/** The style of the tab bars at the top of screens. Pass `wrapTab` as their `screenLayout`. */
export const getTabBarOptions = ({
  route,
}: {
  route: { name: keyof typeof TITLES };
}): MaterialTopTabNavigationOptions => ({
  title: t(TITLES[route.name]),
  tabBarActiveTintColor: colors.primary100,
  tabBarInactiveTintColor: colors.ink100,
  tabBarStyle: styles.bar,
  tabBarIndicatorStyle: styles.indicator,
  tabBarLabel: renderLabel,
});
