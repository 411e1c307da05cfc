import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Text, View } from 'react-native';
import { ANIMATION_DURATION, Backdrop } from './Backdrop';
import { BackdropProvider } from './BackdropProvider';
import { Modal } from './Modal';

setI18nConfig({ translations: mobile, locale: 'en' });

const app = (dialogs: Record<string, boolean>) => (
  <BackdropProvider>
    {Object.entries(dialogs).map(([title, isOpen]) => (
      <Modal key={title} title={title} isOpen={isOpen} />
    ))}
    <Backdrop />
  </BackdropProvider>
);

const dimming = () => screen.queryByRole('button', { name: 'Close' });
const waitForFade = () => act(() => jest.advanceTimersByTime(ANIMATION_DURATION));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('the dimming of the app', () => {
  it('stays until the last dialog closes', async () => {
    await render(app({ payment: true, cancellation: true }));
    await screen.rerender(app({ payment: true, cancellation: false }));
    await waitForFade();
    expect(dimming()).toBeOnTheScreen();

    await screen.rerender(app({ payment: false, cancellation: false }));
    await waitForFade();
    expect(dimming()).not.toBeOnTheScreen();
  });

  it('goes when a screen leaves with its dialog open', async () => {
    await render(app({ payment: true }));
    expect(dimming()).toBeOnTheScreen();
    await screen.rerender(app({}));
    await waitForFade();
    expect(dimming()).not.toBeOnTheScreen();
  });

  it('comes back after a press while it faded out', async () => {
    await render(app({ payment: true }));
    await screen.rerender(app({ payment: false }));
    await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await waitForFade();
    await screen.rerender(app({ payment: true }));
    await waitForFade();
    expect(dimming()).toBeOnTheScreen();
  });
});

it('hides, and dims nothing, while another screen is in front of its own', async () => {
  // Tabs stay open behind one another, as the screens of the app do.
  const Tabs = createBottomTabNavigator<{ Profile: undefined; Booking: undefined }>();
  const navigation = createNavigationContainerRef<{ Profile: undefined; Booking: undefined }>();
  await render(
    <BackdropProvider>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator tabBar={() => null}>
          <Tabs.Screen name="Profile">{() => <Modal isOpen title="Unsaved changes" />}</Tabs.Screen>
          <Tabs.Screen name="Booking">{() => null}</Tabs.Screen>
        </Tabs.Navigator>
      </NavigationContainer>
      <Backdrop />
    </BackdropProvider>,
  );
  const dialog = () => screen.queryByText('Unsaved changes');
  expect(dialog()).toBeVisible();

  await act(() => navigation.navigate('Booking'));
  await waitForFade();
  expect([dialog(), dimming()]).toEqual([null, null]);

  await act(() => navigation.navigate('Profile'));
  expect(dialog()).toBeVisible();
});

describe('closing a dialog', () => {
  it.each(['Close', 'Close the dialogue box'])('asks its screen on %s', async (name) => {
    const onClose = jest.fn();
    await render(<Modal isOpen title="Conditions" onClose={onClose} />);
    await fireEvent.press(screen.getByRole('button', { name }));
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  it('is left to the buttons when the screen gives no way out', async () => {
    const accept = { children: 'Accept', onPress: jest.fn() };
    await render(<Modal isOpen title="Conditions" primaryButton={accept} />);
    expect(screen.getAllByRole('button')).toHaveLength(1);
    await fireEvent.press(screen.getByRole('button', { name: 'Accept' }));
    expect(accept.onPress).toHaveBeenCalledTimes(1);
  });
});

it('shows nothing of a closed dialog', async () => {
  await render(
    <View>
      <Modal isOpen={false}>
        <Text>Body</Text>
      </Modal>
    </View>,
  );
  expect(screen.queryByText('Body')).toBeNull();
});
