/*
 * Presses a dialog's button twice within one handler, on top of a stack of three routes. The
 * navigation ref then shows that a single route was removed, and the mock that the action ran
 * once.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createPlainStack } from '@/testing/createPlainStack';
import { navigationRef } from './navigationRef';
import { useCloseThen } from './useCloseThen';

const Stack = createPlainStack();
const confirm = jest.fn();

function Dialog() {
  const closeThen = useCloseThen();
  const pressTwice = () => {
    closeThen(confirm);
    // The first call has already gone back, so the dialog is no longer focused here. Without that
    // check, this call would close Recap too and end on Home.
    closeThen(confirm);
  };
  return <Text onPress={pressTwice}>Confirm</Text>;
}

it('closes only the dialog if its button is pressed twice', async () => {
  // Without an index, the last route is the current one: Dialog starts on top of Recap.
  const routes = ['Home', 'Recap', 'Dialog'].map((name) => ({ name }));
  await render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
        <Stack.Screen name="Recap">{() => null}</Stack.Screen>
        <Stack.Screen name="Dialog" component={Dialog} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('Confirm'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Recap');
  expect(confirm).toHaveBeenCalledTimes(1);
});
