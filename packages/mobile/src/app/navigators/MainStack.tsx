import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { Diagnostic } from '@/app/diagnostic/Diagnostic';
import { Loader } from '@/app/launch/Loader';
import type { GetScreen } from '@/navigation/featureScreens';
import type { MainStackParams, MainStackRouteName } from '@/navigation/params';
import { MODAL_ROUTES } from '@/navigation/screens';
import { wrapScreen } from '@/navigation/wrapScreen';
import { getScreen } from './getScreen';
import type { AppScreenName } from './lazyScreens';
import { MainTabs } from './MainTabs';
import { getMainStackOptions } from './mainStackOptions';
import { CARD_ROUTES } from './mainStackRoutes';

const Stack = createStackNavigator<MainStackParams>();

const APP_SCREENS: Record<AppScreenName, GetScreen> = {
  Diagnostic: () => Diagnostic,
  Loader: () => Loader,
  MainTabs: () => MainTabs,
};

const isAppScreen = (name: MainStackRouteName): name is AppScreenName => name in APP_SCREENS;

const toScreens = (names: MainStackRouteName[]) =>
  names.map((name) => (
    <Stack.Screen
      key={name}
      name={name}
      getComponent={isAppScreen(name) ? APP_SCREENS[name] : getScreen(name)}
    />
  ));

export function MainStack() {
  return (
    <Stack.Navigator initialRouteName="Loader" screenLayout={wrapScreen} screenOptions={getMainStackOptions}>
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
