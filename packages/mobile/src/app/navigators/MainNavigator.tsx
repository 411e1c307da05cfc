import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import type { MainNavigatorParams } from '@/navigation/params';
import { colors } from '@/ui/tokens/colors';
import { MainStack } from './MainStack';
import { Placeholder } from './Placeholder';

const Sheets = createStackNavigator<MainNavigatorParams, 'BottomSheetNavigator'>();

/** The whole app is the first route; the others slide up over it and fill the phone. Only their own controls close them. */
export function MainNavigator() {
  return (
    <Sheets.Navigator
      id="BottomSheetNavigator"
      screenOptions={{
        headerShown: false,
        presentation: 'transparentModal',
        gestureEnabled: false,
        cardOverlayEnabled: true,
        cardStyle: { flex: 1, backgroundColor: colors.background },
        cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
      }}
    >
      <Sheets.Screen name="MainStack" component={MainStack} />
      <Sheets.Screen name="MembershipPaywall" component={Placeholder} />
      <Sheets.Screen name="CleaningPrestationDetails" component={Placeholder} />
      <Sheets.Screen name="PrestationDetailsModal" component={Placeholder} />
    </Sheets.Navigator>
  );
}
