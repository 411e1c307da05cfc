import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { BackHandler, Platform } from 'react-native';
import { useWebViewHistory } from './useWebViewHistory';

const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef<Record<'Booking' | 'Page' | 'Chat', undefined>>();
const goBack = jest.fn();
let setHistory: (canGoBack: boolean) => void;

function Page() {
  const { webView, onHistoryChange } = useWebViewHistory();
  useEffect(() => {
    webView.current = { goBack };
    setHistory = onHistoryChange;
  }, [webView, onHistoryChange]);
  return null;
}

type Listener = Parameters<typeof BackHandler.addEventListener>[1];

/** Like Android, calls the latest listener first, until one of them handles the press. */
const listenToBackButton = () => {
  const listeners = new Set<Listener>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  return () => act(() => [...listeners].reverse().some((listener) => listener({} as never)));
};

const getRoute = () => navigation.getCurrentRoute()?.name;

afterEach(() => jest.restoreAllMocks());

it('turns the pages of the web view with the back button, except while another screen covers it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const pressBack = listenToBackButton();
  await render(
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator backBehavior="history">
        <Tabs.Screen name="Booking">{() => null}</Tabs.Screen>
        <Tabs.Screen name="Page" component={Page} />
        <Tabs.Screen name="Chat">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigation.navigate('Page'));
  await pressBack();
  expect(getRoute()).toBe('Page');
  expect(goBack).not.toHaveBeenCalled();

  setHistory(true);
  await act(() => navigation.navigate('Chat'));
  await pressBack();
  expect(getRoute()).toBe('Page');
  expect(goBack).not.toHaveBeenCalled();

  await pressBack();
  expect(getRoute()).toBe('Page');
  expect(goBack).toHaveBeenCalledTimes(1);
});
