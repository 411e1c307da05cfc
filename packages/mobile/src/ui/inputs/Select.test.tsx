import { Picker } from '@react-native-picker/picker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Platform } from 'react-native';
import { Select as BrowserSelect } from '@/ui/inputs/Select';
import { Select } from './Select';

setI18nConfig({ translations: mobile, locale: 'fr' });

jest.mock('@react-native-picker/picker', () => ({
  Picker: Object.assign(
    jest.fn(() => null),
    { Item: () => null },
  ),
}));

const picker = jest.mocked(Picker as unknown as (props: { onValueChange: (value: string) => void }) => null);

const onChange = jest.fn();
const reasons = {
  placeholder: 'Motif',
  options: [
    { label: 'Un imprévu', value: 'unexpected' },
    { label: 'Autre', value: 'other' },
  ],
  onChange,
};

it('opens the wheel of iOS under a field that shows the choice', async () => {
  await render(<Select {...reasons} value="other" />);
  expect(screen.getByDisplayValue('Autre')).toBeVisible();
  expect(picker).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByRole('button', { name: 'Motif' }));
  expect(picker.mock.lastCall?.[0]).toMatchObject({ selectedValue: 'other' });
  picker.mock.lastCall?.[0].onValueChange('unexpected');
  expect(onChange).toHaveBeenLastCalledWith('unexpected');

  await fireEvent.press(screen.getByLabelText('Fermer la boîte de dialogue'));
  expect(screen.queryByLabelText('Fermer la boîte de dialogue')).toBeNull();
});

it('lays the dropdown of Android over the field, and names it with its choice', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  await render(<Select {...reasons} value="other" disabled />);
  expect(picker.mock.lastCall?.[0]).toMatchObject({ accessibilityLabel: 'Motif, Autre', enabled: false });
  system.restore();
});

it('takes a choice back in browsers, also one that has left the options', async () => {
  await render(<BrowserSelect {...reasons} value="duplicate" text="Un doublon" />);
  expect(screen.getByDisplayValue('Un doublon', { includeHiddenElements: true })).toBeOnTheScreen();
  await fireEvent(screen.getByLabelText('Motif'), 'change', { target: { value: '' } });
  expect(onChange).toHaveBeenLastCalledWith('');
});
