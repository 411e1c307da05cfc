import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Backdrop } from './Backdrop';
import { BackdropProvider } from './BackdropProvider';
import { NativeModal } from './NativeModal';

// Other tests skip the delay between two dialogs.
jest.unmock('./runAfterClosing');

const CLOSING_MS = 500;

const Tabs = createBottomTabNavigator();

const dialog = (title: string, inner?: ReactNode, isOpen = true) => (
  <NativeModal key={title} isOpen={isOpen} hasBackdrop>
    <Text>{title}</Text>
    {inner}
  </NativeModal>
);
const inScreen = (children: ReactNode) => (
  <NavigationContainer key="screen">
    <Tabs.Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
      <Tabs.Screen name="Booking">{() => children}</Tabs.Screen>
    </Tabs.Navigator>
  </NavigationContainer>
);
const app = (...dialogs: ReactNode[]) => (
  <BackdropProvider>
    {dialogs}
    <Backdrop />
  </BackdropProvider>
);

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const getTitles = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
});

describe('on iOS, a dialog', () => {
  it('opens only after the previous one has closed', async () => {
    await render(app(dialog('first')));
    expect(getTitles()).toEqual(['first']);
    await screen.rerender(app(dialog('second')));
    await wait(CLOSING_MS - 1);
    expect(getTitles()).toEqual([]);
    await wait(1);
    expect(getTitles()).toEqual(['second']);
  });

  const form = inScreen(dialog('form', dialog('list')));
  it.each([
    ['the app opens another one', [form, dialog('update')], 'update'],
    ['it closes by itself', [inScreen(dialog('form', undefined, false))], undefined],
  ])('closes only after the one inside it when %s', async (_, next, last) => {
    await render(app(form));
    expect(getTitles()).toEqual(['form', 'list']);
    await screen.rerender(app(...next));
    const steps = [getTitles()];
    for (let step = 0; step < 2; step++) {
      await wait(CLOSING_MS);
      steps.push(getTitles());
    }
    expect(steps).toEqual([['form'], [], last ? [last] : []]);
  });

  it('can be shown again if a sheet of the system prevented it from opening', async () => {
    await render(app(dialog('update')));
    await fireEvent.press(screen.getByRole('button'));
    expect(getTitles()).toEqual([]);
    await wait(CLOSING_MS);
    expect(getTitles()).toEqual(['update']);
  });
});
