import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { MainStackParams, MainStackRouteName } from '@/navigation/params';
import { getMainStackOptions } from './mainStackOptions';
import { CARD_SCREENS, MODAL_SCREENS } from './mainStackScreens';

const Stack = createStackNavigator<MainStackParams>();

const toScreens = (screens: Partial<Record<MainStackRouteName, () => ComponentType>>) =>
  Object.entries(screens).map(([name, getComponent]) => (
    <Stack.Screen key={name} name={name as MainStackRouteName} getComponent={getComponent} />
  ));

export function MainStack() {
  return (
    <Stack.Navigator initialRouteName="Loader" screenOptions={getMainStackOptions}>
      {toScreens(CARD_SCREENS)}
      <Stack.Group
        screenOptions={{
          ...TransitionPresets.ModalPresentationIOS,
          presentation: 'transparentModal',
          headerShown: false,
        }}
      >
        {toScreens(MODAL_SCREENS)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
