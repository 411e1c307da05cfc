import { HeaderHeightContext } from '@react-navigation/elements';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BottomWrapper } from './BottomWrapper';
import { NavigationItem } from './NavigationItem';
import { NavigationRow } from './NavigationRow';
import { NavigationSection } from './NavigationSection';
import { ScreenLayout } from './ScreenLayout';

type BottomWrapperProps = ComponentProps<typeof BottomWrapper>;

it.each<[BottomWrapperProps, number, number | undefined]>([
  [{}, 34, 34],
  [{ hasPadding: false }, 34, 34],
  // Only the padding of the panel itself remains.
  [{ hasSafeAreaInsets: false }, 34, undefined],
  [{}, 0, undefined],
])('the bottom panel with %j and a safe area of %i is padded by %s', async (props, bottom, paddingBottom) => {
  await render(
    <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom }}>
      <BottomWrapper {...props}>
        <Text>Book</Text>
      </BottomWrapper>
    </SafeAreaInsetsContext>,
  );
  const panel = screen.getByText('Book').parent;
  expect(StyleSheet.flatten(panel?.props.style).paddingBottom).toBe(paddingBottom);
});

it.each([
  { headerHeight: 0, top: 'additive', bottom: 'off', paddingBottom: 34 },
  { headerHeight: 64, top: 'off', bottom: 'off', paddingBottom: 34 },
  { headerHeight: 64, isScrollable: false, top: 'off', bottom: 'additive' },
  { headerHeight: 64, footer: <Text>Book</Text>, top: 'off', bottom: 'off' },
])('adds the safe area of each side only once: %j', async ({ headerHeight, top, bottom, ...screenProps }) => {
  const { paddingBottom, ...props } = screenProps;
  await render(
    <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 34 }}>
      <HeaderHeightContext value={headerHeight}>
        <ScreenLayout {...props} testID="frame" />
      </HeaderHeightContext>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByTestId('frame').props.edges).toMatchObject({ top, bottom });
  const { contentContainerStyle } = screen.getByTestId('container').props;
  expect(StyleSheet.flatten(contentContainerStyle)?.paddingBottom).toBe(paddingBottom);
});

it('refreshes when the customer pulls the screen down', async () => {
  const onRefresh = jest.fn();
  await render(<ScreenLayout onRefresh={onRefresh} />);
  await fireEvent(screen.getByTestId('container'), 'refresh');
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

it('shows an arrow only on rows that can be pressed', async () => {
  const onPress = jest.fn();
  await render(
    <NavigationSection title="Préférences">
      <NavigationItem label="Profile" onPress={onPress} />
      {false}
      <NavigationItem label="Invoices" disabled onPress={onPress} />
    </NavigationSection>,
  );
  for (const row of screen.getAllByRole('button')) await fireEvent.press(row);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getAllByTestId('next', { includeHiddenElements: true })).toHaveLength(1);
  expect(screen.getByText('PRÉFÉRENCES')).toBeVisible();
  expect(screen.getAllByTestId('separator-left')).toHaveLength(1);
});

it('opens a menu row only once for a double tap', async () => {
  const onPress = jest.fn();
  await render(
    <NavigationRow iconName="gift" onPress={onPress}>
      Gift cards
    </NavigationRow>,
  );
  const row = screen.getByRole('button', { name: 'Gift cards' });
  await fireEvent.press(row);
  await fireEvent.press(row);
  expect(onPress).toHaveBeenCalledTimes(1);
});
