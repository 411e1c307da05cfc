import { createBottomSheetNavigator } from '@appandflow/react-navigation-bottom-sheet';
import type { MainNavigatorParams } from '@/navigation/params';
import { MainStack } from './MainStack';
import { Placeholder } from './Placeholder';
import { SheetBackdrop } from './SheetBackdrop';

const Sheets = createBottomSheetNavigator<MainNavigatorParams, 'BottomSheetNavigator'>();

/** The whole app is the first route; the others open over it, as sheets of full height. */
export function MainNavigator() {
  return (
    <Sheets.Navigator
      id="BottomSheetNavigator"
      screenOptions={{
        snapPoints: ['100%'],
        enableDynamicSizing: false,
        handleComponent: null,
        backdropComponent: SheetBackdrop,
      }}
    >
      <Sheets.Screen name="MainStack" component={MainStack} />
      <Sheets.Screen name="MembershipPaywall" component={Placeholder} />
      <Sheets.Screen name="CleaningPrestationDetails" component={Placeholder} />
      <Sheets.Screen name="PrestationDetailsModal" component={Placeholder} />
    </Sheets.Navigator>
  );
}
