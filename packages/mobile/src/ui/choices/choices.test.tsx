import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Profiler, type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Checkbox } from './Checkbox';
import { GenderSelector } from './GenderSelector';
import { Radio } from './Radio';
import { RadioBlock } from './RadioBlock';
import { RadioButtons } from './RadioButtons';
import { SelectableCard } from './SelectableCard';
import { Switch } from './Switch';

type Draw = (isChosen: boolean, choose: () => void) => ReactNode;

const CONTROLS: [string, 'checkbox' | 'radio' | 'switch', Draw][] = [
  ['Checkbox', 'checkbox', (is, choose) => <Checkbox label="Pets" checked={is} onPress={choose} />],
  ['Radio', 'radio', (is, choose) => <Radio label="Pets" selected={is} onPress={choose} />],
  ['RadioBlock', 'radio', (is, choose) => <RadioBlock title="Pets" checked={is} onPress={choose} />],
  ['Switch', 'switch', (is, choose) => <Switch accessibilityLabel="Pets" isChecked={is} onChange={choose} />],
  [
    'SelectableCard',
    'checkbox',
    (is, choose) => <SelectableCard value={1} accessibilityLabel="Pets" isSelected={is} onPress={choose} />,
  ],
  [
    'RadioButtons',
    'radio',
    (is, choose) => <RadioButtons options={['Pets']} selected={is ? 'Pets' : null} onSelect={choose} />,
  ],
];

function Screen({ draw }: { draw: Draw }) {
  const [isChosen, setIsChosen] = useState(false);
  return draw(isChosen, () => setIsChosen(true));
}

it.each(CONTROLS)('%s says what it is, and shows a choice in one drawing', async (_name, role, draw) => {
  const onRender = jest.fn();
  await render(
    <Profiler id="screen" onRender={onRender}>
      <Screen draw={draw} />
    </Profiler>,
  );
  const findChosen = () => [
    ...screen.queryAllByRole(role, { name: 'Pets', selected: true }),
    ...screen.queryAllByRole(role, { name: 'Pets', checked: true }),
  ];
  expect(findChosen()).toHaveLength(0);

  onRender.mockClear();
  await fireEvent.press(screen.getByRole(role, { name: 'Pets' }));
  expect(findChosen()).toHaveLength(1);
  expect(onRender).toHaveBeenCalledTimes(1);
});

it('tells a disabled radio from an empty one, and leaves it alone', async () => {
  const onPress = jest.fn();
  await render(<Radio selected disabled label="Cash" onPress={onPress} />);
  await fireEvent.press(screen.getByRole('radio', { name: 'Cash', selected: true, disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByTestId('selected-gradient')).toBeNull();
});

it('holds a button that chooses nothing', async () => {
  const choose = jest.fn();
  const explain = jest.fn();
  const button = <IconButton iconName="information-filled" label="What is it?" onPress={explain} />;
  await render(
    <SelectableCard value="oven" accessibilityLabel="Oven" button={button} onPress={choose}>
      <Text>Oven</Text>
    </SelectableCard>,
  );
  const card = screen.getByRole('checkbox', { name: 'Oven' });
  // What lies inside a control is out of reach for a screen reader.
  expect(within(card).queryByRole('button')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'What is it?' }));
  expect([choose.mock.calls, explain.mock.calls.length]).toEqual([[], 1]);
});

it('reports the salutation that is pressed, also when it is the chosen one', async () => {
  const onSelect = jest.fn();
  await render(<GenderSelector selected="Mme" onSelect={onSelect} />);
  for (const radio of screen.getAllByRole('radio')) await fireEvent.press(radio);
  expect(onSelect.mock.calls).toEqual([['Mme'], ['M.']]);
});

it.each([
  { checked: false, isShown: false },
  { checked: true, isShown: true },
  { checked: false, alwaysShowContent: true, isShown: true },
])('unfolds a block: %j', async ({ isShown, ...props }) => {
  await render(
    <RadioBlock title="Card" {...props}>
      <Text>4242</Text>
    </RadioBlock>,
  );
  expect(screen.queryAllByText('4242')).toHaveLength(isShown ? 1 : 0);
});

it('keeps the highlight as wide as an option when the width changes', async () => {
  await render(<RadioButtons options={[1, 2, 3]} selected={2} />);
  const [first] = screen.getAllByRole('radio');
  if (!first) throw new Error('No option is drawn');
  for (const width of [100, 180]) {
    await fireEvent(first, 'layout', { nativeEvent: { layout: { width } } });
    expect(screen.getByTestId('floating_view')).toHaveStyle({ width });
  }
});

it.each([
  [false, ['false']],
  [null, []],
  [undefined, []],
])('chooses among yes and no by %s', async (selected, names) => {
  await render(<RadioButtons options={[true, false]} selected={selected} />);
  const chosen = screen.queryAllByRole('radio', { selected: true });
  expect(chosen.map((option) => option.props['aria-label'] ?? option.props.accessibilityLabel)).toEqual(
    names,
  );
  expect(screen.queryAllByTestId('floating_view')).toHaveLength(names.length);
});
