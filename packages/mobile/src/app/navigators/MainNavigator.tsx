import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { memo } from 'react';
import type { MainNavigatorParams } from '@/navigation/params';
import { wrapScreen } from '@/navigation/wrapScreen';
import { colors } from '@/ui/tokens/colors';
import { getScreen } from './getScreen';
import { MainStack } from './MainStack';

const Sheets = createStackNavigator<MainNavigatorParams, 'BottomSheetNavigator'>();

/** The whole app is the first route; the others slide up over it and fill the phone. Only their own controls close them. */
export const MainNavigator = memo(function MainNavigator() {
  return (
    <Sheets.Navigator
      id="BottomSheetNavigator"
      screenLayout={wrapScreen}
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
      <Sheets.Screen name="MembershipPaywall" getComponent={getScreen('MembershipPaywall')} />
      <Sheets.Screen name="CleaningPrestationDetails" getComponent={getScreen('CleaningPrestationDetails')} />
      <Sheets.Screen name="PrestationDetailsModal" getComponent={getScreen('PrestationDetailsModal')} />
    </Sheets.Navigator>
  );
});
