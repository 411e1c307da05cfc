import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Address } from './Address';

const HOME = { address: '12 Rue des Martyrs, 75009 Paris' };
const ENTRY = 'Where to park? Lift? Entry code?';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

it('asks how to get to the door as long as nobody has said it', async () => {
  const setAddressDetails = jest.fn();
  const toggleHasFreeParking = jest.fn();
  const setters = { setAddressDetails, toggleHasFreeParking };
  const { rerender } = await render(<Address address={HOME} {...setters} />);
  await fireEvent.changeText(screen.getByLabelText(ENTRY), 'Code 12');
  await fireEvent.press(screen.getByRole('checkbox'));
  expect(setAddressDetails).toHaveBeenCalledWith('Code 12');
  expect(toggleHasFreeParking).toHaveBeenCalledTimes(1);

  await rerender(<Address address={{ ...HOME, address_details: 'Code 34' }} {...setters} />);
  expect(screen.queryByLabelText(ENTRY)).toBeNull();
  await fireEvent.press(screen.getByText(HOME.address));
  expect(screen.getByLabelText(ENTRY)).toHaveDisplayValue('');
});

it('only tells it where nothing can be changed', async () => {
  await render(<Address address={HOME} />);
  await fireEvent.press(screen.getByText(HOME.address));
  expect(screen.getByText('No additional info')).toBeVisible();
});
