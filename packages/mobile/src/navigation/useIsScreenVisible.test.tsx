/*
 * Nests one tab navigator in another and switches the inner tab from outside, through the params
 * of the outer route. Both inner screens print their own visibility, so an update that one of them
 * misses shows up as a stale text.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef } from './navigationRef';
import { useIsScreenVisible } from './useIsScreenVisible';

const Tabs = createBottomTabNavigator();
const InnerTabs = createBottomTabNavigator();

const Screen = () => {
  const { name } = useRoute();
  return <Text>{`${name} is ${useIsScreenVisible() ? 'visible' : 'hidden'}`}</Text>;
};

const Bookings = () => (
  <InnerTabs.Navigator>
    <InnerTabs.Screen name="Upcoming" component={Screen} />
    <InnerTabs.Screen name="History" component={Screen} />
  </InnerTabs.Navigator>
);

it('is updated when another tab is opened through the params of the navigator around it', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Tabs.Navigator>
        <Tabs.Screen name="Bookings" component={Bookings} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  // Upcoming is open at first, so starting with History makes both rounds change the tab. The
  // second round checks that a screen can go from hidden back to visible.
  for (const [opened, other] of [
    ['History', 'Upcoming'],
    ['Upcoming', 'History'],
  ]) {
    const payload = { name: 'Bookings', params: { screen: opened } };
    await act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload }));
    expect(screen.getByText(`${opened} is visible`)).toBeOnTheScreen();
    // The inactive tab stays mounted but is hidden from accessibility, and queries skip such
    // elements by default.
    expect(screen.getByText(`${other} is hidden`, { includeHiddenElements: true })).toBeOnTheScreen();
  }
});
