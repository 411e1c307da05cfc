import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { View } from 'react-native';
import { getTitle } from '@/app/headers/getTitle';
import { HeaderBackButton } from '@/app/headers/HeaderBackButton';
import { HeaderLogo } from '@/app/headers/HeaderLogo';
import { HeaderRight } from '@/app/headers/HeaderRight';
import { getStandardHeaderOptions, headerStyle } from '@/app/headers/headerStyles';
import type { MainStackParams } from '@/navigation/params';
import { resetPotentialCreationFormAction } from '@/navigation/resets';
import { isBookingFunnelScreen } from '@/navigation/screens';

type MainStackScreenProps = {
  navigation: StackNavigationProp<MainStackParams>;
  route: RouteProp<MainStackParams>;
};

const SCREENS_WITHOUT_HEADER = ['Loader', 'InstantTaxCreditWebview', 'CelebrationOrder', 'MainTabs'];

/** Pressing the logo leaves the booking funnel. The basket keeps the customer's choices. */
const bookingFunnelNavigationOptions = ({
  navigation,
  route,
}: MainStackScreenProps): StackNavigationOptions => ({
  ...headerStyle,
  headerTitle: () => <HeaderLogo onPress={() => navigation.dispatch(resetPotentialCreationFormAction)} />,
  headerRight: () => <HeaderRight route={route} />,
});

export const getMainStackOptions = (screen: MainStackScreenProps): StackNavigationOptions => {
  const { navigation, route } = screen;
  if (SCREENS_WITHOUT_HEADER.includes(route.name)) return { headerShown: false };
  const isFunnelScreen = isBookingFunnelScreen(route.name);
  return {
    ...(isFunnelScreen
      ? bookingFunnelNavigationOptions(screen)
      : getStandardHeaderOptions({ title: getTitle({ screenName: route.name }) })),
    gestureEnabled: false,
    // Without this style, browsers scroll the whole page, including the panel at the bottom of the screen.
    cardStyle: { flex: 1 },
    headerLeft: ({ canGoBack }) =>
      canGoBack ? (
        <HeaderBackButton navigation={navigation} route={route} hasLabel={isFunnelScreen} />
      ) : (
        <View />
      ),
  };
};
