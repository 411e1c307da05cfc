/*
 * Renders two nested stacks: the outer one holds the main stack and the paywall, the inner one the
 * home tab and the given screens. The paywall therefore covers the whole main stack, and going
 * back from it returns to the screen that was open before.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import type { createStore } from '@/data/store/store';
import { navigationRef } from '@/navigation/navigationRef';
import { ToastContextProvider } from '@/ui/toasts/ToastContextProvider';
import { createPlainStack } from './createPlainStack';
import { withProviders } from './withProviders';

const Sheets = createPlainStack();
const Stack = createPlainStack();

/** A string is rendered as a screen with only this text. */
type Screens = Record<string, ComponentType | string>;

/**
 * Returns elements and is not used as a component, because a navigator only accepts screens and
 * groups of them as its children.
 */
const drawScreens = (screens: Screens) =>
  Object.entries(screens).map(([name, screen]) =>
    typeof screen === 'string' ? (
      <Stack.Screen key={name} name={name}>
        {() => <Text>{screen}</Text>}
      </Stack.Screen>
    ) : (
      <Stack.Screen key={name} name={name} component={screen} />
    ),
  );

/** Renders the app's navigation with the given screens. The last one is open on top of the home tab. */
export const openMainStack = (store: ReturnType<typeof createStore>, screens: Screens) => {
  // The order of the keys matters. With { BookingShow, Recap }, the history is MainTabs and Recap:
  // BookingShow can be opened, but going back from Recap leads to the home tab. The index of 1
  // below needs at least one given screen.
  const open = ['MainTabs', ...Object.keys(screens).slice(-1)].map((name) => ({ name }));
  return render(
    <ToastContextProvider>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'MainStack', state: { index: 1, routes: open } }] }}
      >
        <Sheets.Navigator>
          <Sheets.Screen name="MainStack">
            {() => <Stack.Navigator>{drawScreens({ MainTabs: 'Home', ...screens })}</Stack.Navigator>}
          </Sheets.Screen>
          <Sheets.Screen name="MembershipPaywall">{() => <Text>The club</Text>}</Sheets.Screen>
        </Sheets.Navigator>
      </NavigationContainer>
    </ToastContextProvider>,
    withProviders(store),
  );
};
