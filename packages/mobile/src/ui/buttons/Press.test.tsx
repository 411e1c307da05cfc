import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Button } from './Button';
import { Press, type PressProps } from './Press';

const pay = jest.fn();

const renderButtons = (buttons: Record<string, PressProps>) => (
  <>
    {Object.entries(buttons).map(([name, props]) => (
      <Press key={name} onPress={pay} {...props}>
        <Text>{name}</Text>
      </Press>
    ))}
  </>
);

const wait = (duration: number) => act(() => jest.advanceTimersByTime(duration));

/** All taps of a test are at the same place. */
let pageX = 0;

const tap = (name: string, timeStamp = performance.now()) =>
  fireEvent.press(screen.getByText(name), {
    currentTarget: name,
    timeStamp,
    nativeEvent: { changedTouches: [{ pageX, pageY: 800 }] },
  });

beforeEach(() => {
  jest.useFakeTimers();
  pay.mockClear();
  pageX += 100;
});
afterEach(() => jest.useRealTimers());

describe('ignores a tap at the place of the last one on a button that has just', () => {
  const next = { onPress: () => {} };

  const tapBothAround = async (change: () => Promise<unknown>) => {
    await wait(1000);
    await tap('Next');
    await wait(600);
    await change();
    await wait(300);
    await tap('Pay');
    expect(pay).not.toHaveBeenCalled();
    await wait(500);
    await tap('Pay');
    expect(pay).toHaveBeenCalledTimes(1);
  };

  it.each<[string, Record<string, PressProps>, Record<string, PressProps>]>([
    ['appeared', { Next: next }, { Next: next, Pay: {} }],
    ['been enabled', { Next: next, Pay: { disabled: true } }, { Next: next, Pay: {} }],
    ['finished loading', { Next: next, Pay: { 'aria-busy': true } }, { Next: next, Pay: {} }],
    ['been uncovered by a dialog', { Pay: {}, Next: next }, { Pay: {} }],
  ])('%s', async (_, before, after) => {
    await render(renderButtons(before));
    await tapBothAround(() => screen.rerender(renderButtons(after)));
  });

  it('come back with its screen', async () => {
    const Tabs = createBottomTabNavigator<{ Recap: undefined; Code: undefined }>();
    const navigation = createNavigationContainerRef<{ Recap: undefined; Code: undefined }>();
    await render(
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator tabBar={() => null}>
          <Tabs.Screen name="Recap">{() => renderButtons({ Pay: {} })}</Tabs.Screen>
          <Tabs.Screen name="Code">{() => renderButtons({ Next: next })}</Tabs.Screen>
        </Tabs.Navigator>
      </NavigationContainer>,
    );
    await act(() => navigation.navigate('Code'));
    await tapBothAround(() => act(() => navigation.navigate('Recap')));
  });
});

it.each([
  ['ignores a tap that a busy app handles late', () => performance.now() - 900, 0],
  ['accepts a tap whose time has another start', () => performance.now() - 1e7, 1],
])('%s', async (_, getTime, presses) => {
  await render(renderButtons({ Next: {} }));
  await wait(1000);
  await tap('Next', getTime() - 2000);
  pay.mockClear();
  await screen.rerender(renderButtons({ Next: {}, Pay: {} }));
  await wait(1000);
  await tap('Pay', getTime());
  expect(pay).toHaveBeenCalledTimes(presses);
});

it('ignores a tap right after the last one has shown its result, such as a new fee', async () => {
  const renderButton = (isLoading: boolean) => (
    <Button isLoading={isLoading} onPress={pay}>
      Pay
    </Button>
  );
  await render(renderButton(false));
  await wait(1000);
  await tap('Pay');
  await screen.rerender(renderButton(true));
  await wait(600);
  await screen.rerender(renderButton(false));
  await wait(300);
  await tap('Pay');
  expect(pay).toHaveBeenCalledTimes(1);
  await wait(500);
  await tap('Pay');
  expect(pay).toHaveBeenCalledTimes(2);
});

it('accepts a tap on the same button as soon as it is enabled again', async () => {
  await render(renderButtons({ Pay: {} }));
  await wait(1000);
  await tap('Pay');
  await screen.rerender(renderButtons({ Pay: { disabled: true } }));
  await wait(600);
  await screen.rerender(renderButtons({ Pay: {} }));
  await tap('Pay');
  expect(pay).toHaveBeenCalledTimes(2);
});
