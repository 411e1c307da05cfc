import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentRef, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { readTexts } from '@/testing/readTexts';
import { Press } from '@/ui/buttons/Press';
import { Radio } from '@/ui/choices/Radio';
import { Accordion } from './Accordion';
import { ActionCard } from './ActionCard';
import { Badge } from './Badge';
import { Card } from './Card';
import { InViewportTracking } from './InViewportTracking';
import { ListItem } from './ListItem';
import { WithSeparators } from './Separator';

it.each([
  [[100, 200, 5000, 100], 2],
  [[5000, 100], 1],
])('counts the positions %j as %i views', async (positions, views) => {
  jest.useFakeTimers();
  const view: ComponentRef<typeof View> = View.prototype;
  const measure = jest.spyOn(view, 'measureInWindow');
  const onVisible = jest.fn();
  await render(<InViewportTracking onVisible={onVisible} />);
  for (const y of positions) {
    measure.mockImplementation((callback) => callback(0, y, 300, 80));
    jest.advanceTimersByTime(500);
  }
  expect(onVisible).toHaveBeenCalledTimes(views);
  jest.useRealTimers();
});

it('ignores presses on a disabled card, and tells screen readers that it is disabled', async () => {
  const onPress = jest.fn();
  await render(<Card isDisabled onPress={onPress} accessibilityLabel="Morning" />);
  await userEvent.press(screen.getByRole('button', { name: 'Morning', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});

it.each([
  ['a card with texts', <Card key="card" testID="view" />, 'no'],
  ['a larger area around a button', <Press key="area" accessible={false} testID="view" />, 'no'],
  ['a card that can be pressed', <Card key="button" testID="view" onPress={jest.fn()} />, undefined],
])('lets TalkBack read %s only once', async (_, view, importance) => {
  await render(view);
  expect(screen.getByTestId('view').props.importantForAccessibility).toBe(importance);
});

it('lets screen readers reach the buttons of an action card, and runs an action once for a double tap', async () => {
  const onPress = jest.fn();
  await render(<ActionCard accessibilityLabel="Cleaning" buttons={[{ children: 'Cancel', onPress }]} />);
  const button = screen.getByRole('button', { name: 'Cancel' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  for (let view = button.parent; view; view = view.parent) expect(view.props.accessible).not.toBe(true);
});

it.each([
  ['always', ['closed', 'open']],
  ['open', ['open']],
  ['close', ['closed']],
] as const)(
  'with subtitle visibility "%s", shows the subtitle while %j',
  async (subtitleVisibility, states) => {
    await render(
      <Accordion
        title="Price"
        subtitle={<Text>VAT included</Text>}
        subtitleVisibility={subtitleVisibility}
      />,
    );
    const isShown = () => screen.queryByText('VAT included') !== null;
    const shown = [isShown() && 'closed'];
    await fireEvent.press(screen.getByRole('button', { name: /Price/, expanded: false }));
    shown.push(isShown() && 'open');
    expect(shown.filter(Boolean)).toEqual(states);
  },
);

it('lets the screen open an accordion, and the customer close it again', async () => {
  const renderAccordion = (isOpen: boolean) => (
    <Accordion title="Price" titlePreview="45 €" isOpen={isOpen}>
      <Text>Details</Text>
    </Accordion>
  );
  await render(renderAccordion(false));
  expect(screen.getByText('45 €')).toBeVisible();
  await screen.rerender(renderAccordion(true));
  expect(screen.getByText('Details')).toBeVisible();
  expect(screen.queryByText('45 €')).toBeNull();
  await fireEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('Details')).toBeNull();
});

it('adds separators only between children that are rendered', async () => {
  await render(
    <WithSeparators>
      <Text>A</Text>
      {null}
      {false}
      {[<Text key="b">B</Text>]}
    </WithSeparators>,
  );
  expect(screen.getAllByTestId('separator-left')).toHaveLength(1);
});

it.each([
  [0, []],
  [99, ['99']],
  [100, ['99+']],
])('shows a count of %i as %j', async (count, texts) => {
  await render(<Badge count={count} />);
  expect(readTexts()).toEqual(texts);
});

it.each([
  ['a line of a list', ListItem],
  ['the text of a radio', (props: { children: ReactNode }) => <Radio selected {...props} />],
])('keeps %s within the width of a narrow phone', async (_name, Frame) => {
  await render(
    <Frame>
      <Text>Long</Text>
    </Frame>,
  );
  expect(screen.getByText('Long').parent).toHaveStyle({ flexShrink: 1 });
});
