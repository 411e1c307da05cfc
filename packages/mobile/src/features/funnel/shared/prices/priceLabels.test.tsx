import { render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Platform } from 'react-native';
import { DurationRow } from '../../Prestations/dialogs/DurationRow';
import { WellnessPrestationPrice } from './WellnessPrestationPrice';

const prices = {
  priceStandard: 6000,
  priceReduced: 6000,
  priceMembership: 5000,
  priceMembershipReduced: 5000,
};

it.each([
  ['en', false, '€50.00 instead of €60.00'],
  ['en', true, 'From €50.00 instead of €60.00'],
  ['fr', false, '50,00 € au lieu de 60,00 €'],
  ['fr', true, 'À partir de 50,00 € au lieu de 60,00 €'],
])('tells screen readers which price is valid: %s, range %s', async (locale, isRange, label) => {
  setI18nConfig({ translations: mobile, locale });
  await render(<WellnessPrestationPrice {...prices} isRange={isRange} hasOrWantsMembership />);
  expect(screen.getByLabelText(label)).toBeVisible();
});

it('gives the label a role in browsers, which would ignore it otherwise', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'web');
  setI18nConfig({ translations: mobile, locale: 'en' });
  await render(<WellnessPrestationPrice {...prices} hasOrWantsMembership />);
  expect(screen.getByLabelText('€50.00 instead of €60.00').props.role).toBe('img');
  system.restore();
});

it('tells screen readers which price of a duration is valid, as part of the button', async () => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  const price = { standard: 6000, reduced: 6000, membership: 5000 };
  const row = { title: '1h', price, isSelected: false, onPress: jest.fn() };
  await render(<DurationRow {...row} hasOrWantsMembership />);
  expect(screen.getByRole('radio', { name: '1h €50.00 instead of €60.00' })).toBeVisible();
  await screen.rerender(<DurationRow {...row} hasOrWantsMembership={false} />);
  expect(screen.getByRole('radio', { name: '1h €60.00' })).toBeVisible();
});
