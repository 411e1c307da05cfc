import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { MainStackParams } from '@/navigation/params';
import { resetPotentialCreationFormAction } from '@/navigation/resets';
import { isBookingFunnelScreen } from '@/navigation/screens';
import { getTitle } from './getTitle';
import { HeaderLogo } from './HeaderLogo';
import { HeaderRight } from './HeaderRight';
import { getStandardHeaderOptions, headerStyle } from './headerStyles';

export type MainStackScreenProps = {
  navigation: StackNavigationProp<MainStackParams>;
  route: RouteProp<MainStackParams>;
};

type FunnelHeader = { headerRight: () => ReactNode; navigateToHome: () => void };

/** Pressing the logo leaves the booking funnel. The basket keeps the customer's choices. */
export const bookingFunnelNavigationOptions = ({
  headerRight,
  navigateToHome,
}: FunnelHeader): StackNavigationOptions => ({
  ...headerStyle,
  headerTitle: () => <HeaderLogo onPress={navigateToHome} />,
  headerRight,
});

export const withMainStackBackNavigationOptions = (
  navigation: MainStackScreenProps['navigation'],
  route: MainStackScreenProps['route'],
): StackNavigationOptions =>
  isBookingFunnelScreen(route.name)
    ? bookingFunnelNavigationOptions({
        navigateToHome: () => navigation.dispatch(resetPotentialCreationFormAction),
        headerRight: () => <HeaderRight route={route} />,
      })
    : getStandardHeaderOptions({ title: getTitle({ screenName: route.name }) });
