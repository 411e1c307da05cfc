import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Text, View } from 'react-native';
import { ANIMATION_DURATION, Backdrop } from './Backdrop';
import { Modal } from './Modal';

setI18nConfig({ translations: mobile, locale: 'en' });

const app = (dialogs: Record<string, boolean>) => (
  <>
    {Object.entries(dialogs).map(([title, isOpen]) => (
      <Modal key={title} title={title} isOpen={isOpen} />
    ))}
    <Backdrop />
  </>
);

const findBackdrop = () => screen.queryByRole('button', { name: 'Close' });
const waitForFade = () => act(() => jest.advanceTimersByTime(ANIMATION_DURATION));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('the backdrop', () => {
  it('stays visible until the last dialog closes', async () => {
    await render(app({ payment: true, cancellation: true }));
    await screen.rerender(app({ payment: true, cancellation: false }));
    await waitForFade();
    expect(findBackdrop()).toBeOnTheScreen();

    await screen.rerender(app({ payment: false, cancellation: false }));
    await waitForFade();
    expect(findBackdrop()).not.toBeOnTheScreen();
  });

  it('disappears when a screen unmounts with an open dialog', async () => {
    await render(app({ payment: true }));
    expect(findBackdrop()).toBeOnTheScreen();
    await screen.rerender(app({}));
    await waitForFade();
    expect(findBackdrop()).not.toBeOnTheScreen();
  });

  it('appears for the next dialog, even if it was pressed while it faded out', async () => {
    await render(app({ payment: true }));
    await screen.rerender(app({ payment: false }));
    await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await waitForFade();
    await screen.rerender(app({ payment: true }));
    await waitForFade();
    expect(findBackdrop()).toBeOnTheScreen();
  });
});

it('hides a dialog and the backdrop while another screen has the focus', async () => {
  // Tabs stay mounted in the background, like the screens of the app.
  const Tabs = createBottomTabNavigator<{ Profile: undefined; Booking: undefined }>();
  const navigation = createNavigationContainerRef<{ Profile: undefined; Booking: undefined }>();
  await render(
    <>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator tabBar={() => null}>
          <Tabs.Screen name="Profile">{() => <Modal isOpen title="Unsaved changes" />}</Tabs.Screen>
          <Tabs.Screen name="Booking">{() => null}</Tabs.Screen>
        </Tabs.Navigator>
      </NavigationContainer>
      <Backdrop />
    </>,
  );
  const findDialog = () => screen.queryByText('Unsaved changes');
  expect(findDialog()).toBeVisible();

  await act(() => navigation.navigate('Booking'));
  await waitForFade();
  expect([findDialog(), findBackdrop()]).toEqual([null, null]);

  await act(() => navigation.navigate('Profile'));
  expect(findDialog()).toBeVisible();
});

describe('closing a dialog', () => {
  it.each(['Close', 'Close the dialogue box'])('calls onClose after a press on "%s"', async (name) => {
    const onClose = jest.fn();
    await render(<Modal isOpen title="Conditions" onClose={onClose} />);
    await fireEvent.press(screen.getByLabelText(name));
    expect(onClose).toHaveBeenCalledTimes(1);
    // Phones read by place: with the area above the sheet, a dialog would begin with it instead of its title.
    expect(screen.queryByRole('button', { name: 'Close the dialogue box' })).toBeNull();
  });

  it('is possible only with its buttons if there is no onClose', async () => {
    const accept = { children: 'Accept', onPress: jest.fn() };
    await render(<Modal isOpen title="Conditions" primaryButton={accept} />);
    expect(screen.getAllByRole('button')).toHaveLength(1);
    await fireEvent.press(screen.getByRole('button', { name: 'Accept' }));
    expect(accept.onPress).toHaveBeenCalledTimes(1);
  });
});

describe('only one dialog is visible', () => {
  const getTitles = () => screen.queryAllByRole('heading').flatMap(({ props }) => props.children);

  it.each([
    ['the waiting one', { notifications: true }, ['notifications']],
    ['its next question', { notifications: true, fee: true }, ['fee']],
    ['none if the waiting one has closed too', {}, []],
  ])('and after it closes, %s', async (_, next, expected) => {
    await render(app({ reason: true }));
    await screen.rerender(app({ reason: true, notifications: true }));
    expect(getTitles()).toEqual(['reason']);
    await screen.rerender(app({ reason: false, ...next }));
    expect(getTitles()).toEqual(expected);
  });
});

it('does not render the content of a closed dialog', async () => {
  await render(
    <View>
      <Modal isOpen={false}>
        <Text>Body</Text>
      </Modal>
    </View>,
  );
  expect(screen.queryByText('Body')).toBeNull();
});
