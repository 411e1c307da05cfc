/*
 * Covers when the address details can be edited and when they can be collapsed. Passing both
 * setters makes them editable, and the details stored on the address at mount then decide whether
 * the accordion gets a toggle.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { withProviders } from '@/testing/withProviders';
import { Address } from './Address';

const HOME = { address: '12 Rue des Martyrs, 75009 Paris' };
/**
 * `AddressEntry` passes this text as the placeholder, and the tests find the field by it as a
 * label.
 */
const DETAILS_PLACEHOLDER = 'Where to park? Lift? Entry code?';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

describe('when the address details are editable', () => {
  const setAddressDetails = jest.fn();
  const toggleHasFreeParking = jest.fn();
  const setters = { setAddressDetails, toggleHasFreeParking };

  it('shows the fields while no details are stored, and keeps them open once they are', async () => {
    const { rerender } = await render(<Address address={HOME} {...setters} />, withProviders());
    await fireEvent.changeText(screen.getByLabelText(DETAILS_PLACEHOLDER), 'Code 12');
    await fireEvent.press(screen.getByRole('checkbox'));
    expect(setAddressDetails).toHaveBeenCalledWith('Code 12');
    expect(toggleHasFreeParking).toHaveBeenCalledTimes(1);

    // Imitates details being stored after mount. `hadStoredDetails` keeps its first value, false,
    // so the accordion must not become collapsible.
    await rerender(<Address address={{ ...HOME, address_details: 'Code 12' }} {...setters} />);
    expect(screen.getByLabelText(DETAILS_PLACEHOLDER)).toBeVisible();
  });

  it('starts with collapsed fields when details are already stored', async () => {
    await render(<Address address={{ ...HOME, address_details: 'Code 34' }} {...setters} />, withProviders());
    expect(screen.queryByLabelText(DETAILS_PLACEHOLDER)).toBeNull();
    await fireEvent.press(screen.getByText(HOME.address));
    // The field is empty although `Code 34` is stored: it shows the `addressDetails` prop, which
    // isn't passed here, and not `address_details` of the address.
    expect(screen.getByLabelText(DETAILS_PLACEHOLDER)).toHaveDisplayValue('');
  });
});

// With neither setters nor stored details, the fallback text takes the place of the fields.
it('shows only text when the address details are read-only', async () => {
  await render(<Address address={HOME} />);
  await fireEvent.press(screen.getByText(HOME.address));
  expect(screen.getByText('No additional info')).toBeVisible();
});
