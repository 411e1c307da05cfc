import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Platform } from 'react-native';
import { DateTimePickerInput } from './DateTimePickerInput';
import { DateTimePickerInput as BrowserInput } from './DateTimePickerInput.web';

setI18nConfig({ translations: mobile, locale: 'fr' });

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: jest.fn(() => null),
  DateTimePickerAndroid: { open: jest.fn() },
}));

const picker = jest.mocked(DateTimePicker);
const dialog = jest.mocked(DateTimePickerAndroid.open);
const event = { nativeEvent: { timestamp: 0, utcOffset: 0 } };

const pick = (date: Date) => picker.mock.lastCall?.[0].onValueChange?.(event, date);

it('counts only a chosen day, not the one that the sheet shows at first', async () => {
  const onChange = jest.fn();
  const minimumDate = localDateTime('2026-08-10T15:30');
  await render(<DateTimePickerInput placeholder="Début" minimumDate={minimumDate} onChange={onChange} />);

  await fireEvent.press(screen.getByRole('button', { name: 'Début' }));
  await fireEvent.press(screen.getByLabelText('Fermer la boîte de dialogue'));
  await fireEvent.press(screen.getByRole('button', { name: 'Début' }));
  expect(onChange).not.toHaveBeenCalled();

  // Half past midnight in Paris is still the day before in London and New York.
  pick(new Date('2026-08-11T22:30:00Z'));
  expect(onChange.mock.lastCall?.[0].toISOString()).toBe('2026-08-12T00:00:00.000+02:00');

  await fireEvent.press(screen.getByLabelText('Fermer la boîte de dialogue'));
  expect(screen.queryByLabelText('Fermer la boîte de dialogue')).toBeNull();
});

it('opens the dialog of Android in the time zone of the country', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const onChange = jest.fn();
  await render(<DateTimePickerInput placeholder="Début" onChange={onChange} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Début' }));
  expect(onChange).not.toHaveBeenCalled();

  const [settings] = dialog.mock.lastCall ?? [];
  expect(settings?.timeZoneName).toBe('Europe/Paris');
  settings?.onValueChange?.(event, new Date('2026-08-11T22:30:00Z'));
  expect(onChange.mock.lastCall?.[0].toISOString()).toBe('2026-08-12T00:00:00.000+02:00');
  system.restore();
});

it('in browsers, ignores days out of range and incomplete years', async () => {
  const onChange = jest.fn();
  const maximumDate = localDateTime('2026-08-10');
  await render(<BrowserInput placeholder="Naissance" maximumDate={maximumDate} onChange={onChange} />);
  const choose = (value: string) =>
    fireEvent(screen.getByLabelText('Naissance'), 'change', { target: { value } });
  await choose('2026-08-11');
  await choose('');
  await choose('0020-05-12');
  expect(onChange).not.toHaveBeenCalled();
  await choose('2020-05-12');
  expect(onChange.mock.lastCall?.[0].toISOString()).toBe('2020-05-12T00:00:00.000+02:00');
});

it('keeps the day of an old date of birth, even if the phone has other summer time rules for that year', async () => {
  const onChange = jest.fn();
  await render(<DateTimePickerInput value={localDateTime('2020-08-10')} onChange={onChange} />);
  await fireEvent.press(screen.getByRole('button'));
  const shown = picker.mock.lastCall?.[0].value ?? new Date(0);
  const hourOnThePhone = Number(shown.toLocaleString('en-GB', { hour: 'numeric', timeZone: 'Europe/Paris' }));
  pick(new Date(Date.UTC(1990, 5, 20, hourOnThePhone - 2)));
  expect(onChange.mock.lastCall?.[0].format('YYYY-MM-DD')).toBe('1990-06-20');
});

it.each([
  ['date', '10/08/26'],
  ['time', '15:30'],
] as const)('shows a %s as %s', async (mode, text) => {
  const value = localDateTime('2026-08-10T15:30');
  await render(<DateTimePickerInput mode={mode} value={value} onChange={jest.fn()} />);
  expect(screen.getByRole('button', { value: { text } })).toBeVisible();
});
