import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { Diagnostic } from '@/app/diagnostic/Diagnostic';
import { Loader } from '@/app/launch/Loader';
import type { FeatureScreens } from '@/navigation/featureScreens';
import { MODAL_ROUTES } from '@/navigation/modalRoutes';
import type { MainStackParams, MainStackRouteName } from '@/navigation/params';
import { getScreen } from './getScreen';
import { MainTabs } from './MainTabs';
import { getMainStackOptions } from './mainStackOptions';
import { CARD_ROUTES } from './mainStackRoutes';

const Stack = createStackNavigator<MainStackParams>();

/** The screens that belong to no feature. */
const APP_SCREENS: FeatureScreens = {
  Diagnostic: () => Diagnostic,
  Loader: () => Loader,
  MainTabs: () => MainTabs,
};

const toScreens = (names: MainStackRouteName[]) =>
  names.map((name) => (
    <Stack.Screen key={name} name={name} getComponent={APP_SCREENS[name] ?? getScreen(name)} />
  ));

export function MainStack() {
  return (
    <Stack.Navigator initialRouteName="Loader" screenOptions={getMainStackOptions}>
      {toScreens(CARD_ROUTES)}
      <Stack.Group
        screenOptions={{
          ...TransitionPresets.ModalPresentationIOS,
          presentation: 'transparentModal',
          cardOverlayEnabled: true,
          headerShown: false,
        }}
      >
        {toScreens(MODAL_ROUTES)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
