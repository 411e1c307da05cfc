import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { exposeAppOnWindow } from '@/app/exposeAppOnWindow';
import { store } from '@/data/store/store';
import type { ScreenName } from '@/navigation/featureScreens';
import { navigationRef } from '@/navigation/navigationRef';
import { withProviders } from '@/testing/withProviders';
import { MainNavigator } from './MainNavigator';

// The screens and the launch have their own tests.
jest.mock('./getScreen', () => {
  const { useRoute } = jest.requireActual('@react-navigation/native');
  const { Text } = jest.requireActual('react-native');
  const NamedScreen = () => <Text>{useRoute().name}</Text>;
  return { getScreen: () => () => NamedScreen };
});
jest.mock('@/app/launch/Loader', () => ({ Loader: () => null }));

it('opens a screen, a dialog, a sheet and a tab by their names', async () => {
  jest.useFakeTimers();
  exposeAppOnWindow();
  setI18nConfig({ translations: mobile, locale: 'en' });
  await render(
    <NavigationContainer ref={navigationRef}>
      <MainNavigator />
    </NavigationContainer>,
    withProviders(store),
  );
  const open = async (name: ScreenName) => {
    await act(() => window.app?.open(name));
    await act(() => jest.runAllTimers());
    expect(window.app?.getRoute()).toBe(name);
    expect(screen.getByText(name)).toBeVisible();
  };

  await open('LocationSelection');
  await open('PromoCodeModal');
  await open('MembershipPaywall');
  await open('Bookings');
});
