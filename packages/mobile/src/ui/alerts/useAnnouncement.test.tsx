import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform, Text } from 'react-native';
import { listen } from '@/testing/listen';
import { Input } from '@/ui/inputs/Input';
import { Alert } from './Alert';

const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each(['ios', 'android'] as const)('on %s, reads an alert once, until its text changes', async (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  await render(<Alert type="error" title="Oops" content={['Too short', 'Taken']} />);
  expect(await listen()).toEqual(['Oops\nToo short\nTaken']);
  // A live region would read it a second time.
  expect(screen.getByRole('alert').props['aria-live']).toBeUndefined();

  await screen.rerender(<Alert type="error" title="Oops" content={['Too short', 'Taken']} />);
  expect(await listen()).toEqual([]);
  await screen.rerender(<Alert type="error" content="You are **offline**" />);
  expect(await listen()).toEqual(['You are offline']);
});

it('reads the errors of all fields, but that of the focused field only after it loses the focus', async () => {
  await render(
    <>
      <Input placeholder="Email" error="Invalid email" />
      <Input placeholder="Password" error="Too short" />
      <Input placeholder="Code" error="Unknown code" />
    </>,
  );
  await fireEvent(screen.getByLabelText('Email'), 'focus');
  expect(await listen()).toEqual(['Too short', 'Unknown code']);
  expect(announce).toHaveBeenCalledWith('Unknown code', { queue: true });

  await fireEvent(screen.getByLabelText('Email'), 'blur');
  expect(await listen()).toEqual(['Invalid email']);
});

it('reads an error of a covered screen once, when the screen is shown again', async () => {
  const Tabs = createBottomTabNavigator();
  const navigation = createNavigationContainerRef<{ Home: undefined; Menu: { error: string } | undefined }>();
  await render(
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator>
        <Tabs.Screen name="Home">{() => <Text>Home</Text>}</Tabs.Screen>
        <Tabs.Screen name="Menu" options={{ lazy: false }}>
          {() => <Alert type="error" content="Offline" />}
        </Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  const show = (name: 'Home' | 'Menu') => act(() => navigation.navigate(name));
  expect(await listen()).toEqual([]);
  await show('Menu');
  expect(await listen()).toEqual(['Offline']);
  await show('Home');
  await show('Menu');
  expect(await listen()).toEqual([]);
});

it('in browsers, uses live regions instead', async () => {
  jest.replaceProperty(Platform, 'OS', 'web');
  await render(<Input placeholder="Email" error="Invalid email" />);
  expect(await listen()).toEqual([]);
  expect(screen.getByText('Invalid email').props['aria-live']).toBe('polite');
});
