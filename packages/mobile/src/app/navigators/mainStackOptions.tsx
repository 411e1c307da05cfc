import type { StackNavigationOptions } from '@react-navigation/stack';
import { View } from 'react-native';
import { HeaderBackButton } from '@/app/headers/HeaderBackButton';
import { type MainStackScreenProps, withMainStackBackNavigationOptions } from '@/app/headers/mainStackHeader';
import { isBookingFunnelScreen } from '@/navigation/screens';

const SCREENS_WITHOUT_HEADER = ['Loader', 'InstantTaxCreditWebview', 'CelebrationOrder', 'MainTabs'];

export const getMainStackOptions = ({ navigation, route }: MainStackScreenProps): StackNavigationOptions => {
  if (SCREENS_WITHOUT_HEADER.includes(route.name)) return { headerShown: false };
  return {
    ...withMainStackBackNavigationOptions(navigation, route),
    gestureEnabled: false,
    // Without this style, browsers scroll the whole page, including the panel at the bottom of the screen.
    cardStyle: { flex: 1 },
    headerLeft: ({ canGoBack }) =>
      canGoBack ? (
        <HeaderBackButton
          navigation={navigation}
          route={route}
          hasLabel={isBookingFunnelScreen(route.name)}
        />
      ) : (
        <View />
      ),
  };
};
