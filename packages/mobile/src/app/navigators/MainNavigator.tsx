import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { memo } from 'react';
import type { MainNavigatorParams } from '@/navigation/params';
import { wrapScreen } from '@/navigation/wrapScreen';
import { colors } from '@/ui/tokens/colors';
import { getScreen } from './getScreen';
import { MainStack } from './MainStack';

const Sheets = createStackNavigator<MainNavigatorParams, 'BottomSheetNavigator'>();

/** The main stack, and the full-screen sheets that slide up over it. Sheets have a close button and ignore swipes. */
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
