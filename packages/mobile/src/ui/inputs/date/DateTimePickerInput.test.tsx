import DateTimePicker from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { DateTimePickerInput } from './DateTimePickerInput';

setI18nConfig({ translations: mobile, locale: 'fr' });

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: jest.fn(() => null),
}));

const picker = jest.mocked(DateTimePicker);

const pick = (date: Date) =>
  picker.mock.lastCall?.[0].onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, date);

it('chooses the first day as soon as the sheet opens, then the start of the picked day', async () => {
  const onChange = jest.fn();
  const minimumDate = localDateTime('2026-08-10T15:30');
  await render(<DateTimePickerInput placeholder="Début" minimumDate={minimumDate} onChange={onChange} />);

  await fireEvent.press(screen.getByRole('button', { name: 'Début' }));
  expect(onChange.mock.lastCall?.[0].toISOString()).toBe('2026-08-10T15:30:00.000+02:00');

  // Half past midnight in Paris is still the day before in London and New York.
  pick(new Date('2026-08-11T22:30:00Z'));
  expect(onChange.mock.lastCall?.[0].toISOString()).toBe('2026-08-12T00:00:00.000+02:00');

  await fireEvent.press(screen.getByLabelText('Fermer la boîte de dialogue'));
  expect(screen.queryByLabelText('Fermer la boîte de dialogue')).toBeNull();
});

it.each([
  ['date', '10/08/26'],
  ['time', '15:30'],
] as const)('writes a %s as %s', async (mode, text) => {
  const value = localDateTime('2026-08-10T15:30');
  await render(<DateTimePickerInput mode={mode} value={value} onChange={jest.fn()} />);
  expect(screen.getByDisplayValue(text)).toBeVisible();
});
