import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { InputPhone } from './InputPhone';
import { type CountryCode, filterPhoneCountries, listPhoneCountries } from './phoneCountries';
import { getPhoneCountry, readPhoneNumber } from './readPhoneNumber';

setI18nConfig({ translations: mobile, locale: 'fr' });

it.each<[string, CountryCode, string | undefined, boolean]>([
  ['6 12 34 56 78', 'FR', '+33 6 12 34 56 78', true],
  ['0612345678', 'FR', '+33 6 12 34 56 78', true],
  ['07400 123456', 'GB', '+44 7400 123456', true],
  ['+44 7400 123456', 'FR', '+44 7400 123456', true],
  ['0044 7400 123456', 'GB', '+44 7400 123456', true],
  ['0033612345678', 'GB', '+33 6 12 34 56 78', true],
  ['00 33 (0)6.12.34.56.78', 'FR', '+33 6 12 34 56 78', true],
  ['\u202a+33\u00a06\u00a012\u200e34\u00a056\u00a078\u202c', 'FR', '+33 6 12 34 56 78', true],
  ['06\u202f12\u202f34\u202f56\u202f78', 'FR', '+33 6 12 34 56 78', true],
  ['0033 6 12 34 56 7', 'FR', '+33 61234567', false],
  ['0044 7400 1234567', 'GB', '+44 74001234567', false],
  ['0612', 'FR', '+33 0612', false],
  ['+1 201 555 0123', 'FR', '+1 201 555 0123', false],
  ['allo', 'FR', undefined, false],
  ['', 'FR', undefined, false],
])('reads "%s" typed for %s as %s', (value, country, formattedValue, isValid) => {
  expect(readPhoneNumber(value, country)).toEqual({ value, formattedValue, isValid });
});

it('finds the country of a stored number, or else takes the current country', () => {
  expect([getPhoneCountry('+44 7400 123456'), getPhoneCountry('0612345678'), getPhoneCountry(null)]).toEqual([
    'GB',
    'FR',
    'FR',
  ]);
});

it('lists the countries we serve first, ignores accents in the filter, and omits excluded countries', () => {
  const countries = listPhoneCountries();
  const find = (filter: string) => filterPhoneCountries(countries, filter).map(({ code }) => code);
  expect(countries.slice(0, 5).map(({ code }) => code)).toEqual(['GB', 'FR', 'BE', 'CH', 'AF']);
  expect(find('  emirats')).toEqual(['AE']);
  expect(find('353')).toEqual(['IE']);
  expect(find('canada')).toEqual([]);
});

it('clears the field when the country changes, and reads the next number with the new calling code', async () => {
  const onChange = jest.fn();
  const onCountryCodeChange = jest.fn();
  const props = { onChange, onCountryCodeChange, value: '6 12 34 56 78' };
  await render(<InputPhone {...props} countryCode="FR" />);

  await fireEvent.press(screen.getByLabelText('Changer de pays : France'));
  await fireEvent.press(screen.getByLabelText('France +33'));
  expect(onChange).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByLabelText('Changer de pays : France'));
  await fireEvent.press(screen.getByLabelText('Belgique +32'));
  expect(onCountryCodeChange.mock.calls).toEqual([['BE']]);
  expect(onChange.mock.calls).toEqual([[{ value: '', formattedValue: '', isValid: false }]]);
  expect(screen.queryByRole('radiogroup')).toBeNull();

  await screen.rerender(<InputPhone {...props} countryCode="BE" />);
  await fireEvent.changeText(screen.getByLabelText('Téléphone'), '0470 12 34 56');
  expect(onChange).toHaveBeenLastCalledWith({
    value: '0470 12 34 56',
    formattedValue: '+32 470 12 34 56',
    isValid: true,
  });
});
