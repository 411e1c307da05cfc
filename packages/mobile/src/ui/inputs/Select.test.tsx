import { Picker } from '@react-native-picker/picker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Platform } from 'react-native';
import { Select } from './Select';
import { Select as BrowserSelect } from './Select.web';

setI18nConfig({ translations: mobile, locale: 'fr' });

jest.mock('@react-native-picker/picker', () => ({
  Picker: Object.assign(
    jest.fn(() => null),
    { Item: () => null },
  ),
}));

const picker = jest.mocked(Picker as unknown as (props: { onValueChange: (value: string) => void }) => null);

const onChange = jest.fn();
const selectProps = {
  placeholder: 'Motif',
  options: [
    { label: 'Un imprévu', value: 'unexpected' },
    { label: 'Autre', value: 'other' },
  ],
  onChange,
};

it('on iOS, shows the selected option in the field and opens a wheel', async () => {
  await render(<Select {...selectProps} value="other" />);
  expect(screen.getByRole('button', { name: 'Motif', value: { text: 'Autre' } })).toBeVisible();
  expect(picker).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByRole('button', { name: 'Motif' }));
  expect(picker.mock.lastCall?.[0]).toMatchObject({ selectedValue: 'other' });
  picker.mock.lastCall?.[0].onValueChange('unexpected');
  expect(onChange).toHaveBeenLastCalledWith('unexpected');

  await fireEvent.press(screen.getByLabelText('Fermer la boîte de dialogue'));
  expect(screen.queryByLabelText('Fermer la boîte de dialogue')).toBeNull();
});

it('on Android, labels the dropdown with the placeholder and the selected option', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  await render(<Select {...selectProps} value="other" disabled />);
  expect(picker.mock.lastCall?.[0]).toMatchObject({ accessibilityLabel: 'Motif, Autre', enabled: false });
  system.restore();
});

it('in browsers, can clear a selection that is no longer among the options', async () => {
  await render(<BrowserSelect {...selectProps} value="duplicate" text="Un doublon" />);
  expect(screen.getByDisplayValue('Un doublon', { includeHiddenElements: true })).toBeOnTheScreen();
  await fireEvent(screen.getByLabelText('Motif'), 'change', { target: { value: '' } });
  expect(onChange).toHaveBeenLastCalledWith('');
});
