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

type RenderControl = (isSelected: boolean, select: () => void) => ReactNode;

const CONTROLS: [string, 'checkbox' | 'radio' | 'switch', RenderControl][] = [
  [
    'Checkbox',
    'checkbox',
    (isSelected, select) => <Checkbox label="Pets" checked={isSelected} onPress={select} />,
  ],
  ['Radio', 'radio', (isSelected, select) => <Radio label="Pets" selected={isSelected} onPress={select} />],
  [
    'RadioBlock',
    'radio',
    (isSelected, select) => <RadioBlock title="Pets" checked={isSelected} onPress={select} />,
  ],
  [
    'Switch',
    'switch',
    (isSelected, select) => <Switch accessibilityLabel="Pets" isChecked={isSelected} onChange={select} />,
  ],
  [
    'SelectableCard',
    'checkbox',
    (isSelected, select) => (
      <SelectableCard value={1} accessibilityLabel="Pets" isSelected={isSelected} onPress={select} />
    ),
  ],
  [
    'RadioButtons',
    'radio',
    (isSelected, select) => (
      <RadioButtons options={['Pets']} selected={isSelected ? 'Pets' : null} onSelect={select} />
    ),
  ],
];

function Screen({ renderControl }: { renderControl: RenderControl }) {
  const [isSelected, setIsSelected] = useState(false);
  return renderControl(isSelected, () => setIsSelected(true));
}

it.each(CONTROLS)(
  '%s has the right role and name, and shows a selection after one render',
  async (_name, role, renderControl) => {
    const onRender = jest.fn();
    await render(
      <Profiler id="screen" onRender={onRender}>
        <Screen renderControl={renderControl} />
      </Profiler>,
    );
    const findSelected = () => [
      ...screen.queryAllByRole(role, { name: 'Pets', selected: true }),
      ...screen.queryAllByRole(role, { name: 'Pets', checked: true }),
    ];
    expect(findSelected()).toHaveLength(0);

    onRender.mockClear();
    await fireEvent.press(screen.getByRole(role, { name: 'Pets' }));
    expect(findSelected()).toHaveLength(1);
    expect(onRender).toHaveBeenCalledTimes(1);
  },
);

it('tells screen readers that a disabled radio is selected, and ignores presses on it', async () => {
  const onPress = jest.fn();
  await render(<Radio selected disabled label="Cash" onPress={onPress} />);
  await fireEvent.press(screen.getByRole('radio', { name: 'Cash', selected: true, disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByTestId('selected-gradient')).toBeNull();
});

it('does not select a card when the button inside it is pressed', async () => {
  const select = jest.fn();
  const explain = jest.fn();
  const button = <IconButton iconName="information-filled" label="What is it?" onPress={explain} />;
  await render(
    <SelectableCard value="oven" accessibilityLabel="Oven" button={button} onPress={select}>
      <Text>Oven</Text>
    </SelectableCard>,
  );
  const card = screen.getByRole('checkbox', { name: 'Oven' });
  // Screen readers can't reach a button inside another control.
  expect(within(card).queryByRole('button')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'What is it?' }));
  expect([select.mock.calls, explain.mock.calls.length]).toEqual([[], 1]);
});

it('reports the pressed salutation, even if it is already selected', async () => {
  const onSelect = jest.fn();
  await render(<GenderSelector selected="Mme" onSelect={onSelect} />);
  for (const radio of screen.getAllByRole('radio')) await fireEvent.press(radio);
  expect(onSelect.mock.calls).toEqual([['Mme'], ['M.']]);
});

it.each([
  { checked: false, isShown: false },
  { checked: true, isShown: true },
  { checked: false, alwaysShowContent: true, isShown: true },
])(
  'shows the content of a block only if it is selected or always shown: %j',
  async ({ isShown, ...props }) => {
    await render(
      <RadioBlock title="Card" {...props}>
        <Text>4242</Text>
      </RadioBlock>,
    );
    expect(screen.queryAllByText('4242')).toHaveLength(isShown ? 1 : 0);
  },
);

it('keeps the highlight as wide as an option when the width changes', async () => {
  await render(<RadioButtons options={[1, 2, 3]} selected={2} />);
  const [first] = screen.getAllByRole('radio');
  if (!first) throw new Error('No option is rendered');
  for (const width of [100, 180]) {
    await fireEvent(first, 'layout', { nativeEvent: { layout: { width } } });
    expect(screen.getByTestId('floating_view')).toHaveStyle({ width });
  }
});

it.each([
  [false, ['false']],
  [null, []],
  [undefined, []],
])('does not confuse the selected option false with an empty selection: %s', async (selected, names) => {
  await render(<RadioButtons options={[true, false]} selected={selected} />);
  const selectedOptions = screen.queryAllByRole('radio', { selected: true });
  expect(
    selectedOptions.map((option) => option.props['aria-label'] ?? option.props.accessibilityLabel),
  ).toEqual(names);
  expect(screen.queryAllByTestId('floating_view')).toHaveLength(names.length);
});
