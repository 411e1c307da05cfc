import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Address } from './Address';

const HOME = { address: '12 Rue des Martyrs, 75009 Paris' };
const ENTRY = 'Where to park? Lift? Entry code?';

beforeEach(() => setI18nConfig({ translations: mobile, locale: 'en' }));

describe('where the customer can say how to get to the door', () => {
  const setAddressDetails = jest.fn();
  const toggleHasFreeParking = jest.fn();
  const setters = { setAddressDetails, toggleHasFreeParking };

  it('asks as long as nobody has said it, and stays open once it is stored', async () => {
    const { rerender } = await render(<Address address={HOME} {...setters} />);
    await fireEvent.changeText(screen.getByLabelText(ENTRY), 'Code 12');
    await fireEvent.press(screen.getByRole('checkbox'));
    expect(setAddressDetails).toHaveBeenCalledWith('Code 12');
    expect(toggleHasFreeParking).toHaveBeenCalledTimes(1);

    await rerender(<Address address={{ ...HOME, address_details: 'Code 12' }} {...setters} />);
    expect(screen.getByLabelText(ENTRY)).toBeVisible();
  });

  it('does not insist where it is known', async () => {
    await render(<Address address={{ ...HOME, address_details: 'Code 34' }} {...setters} />);
    expect(screen.queryByLabelText(ENTRY)).toBeNull();
    await fireEvent.press(screen.getByText(HOME.address));
    expect(screen.getByLabelText(ENTRY)).toHaveDisplayValue('');
  });
});

it('only tells it where nothing can be changed', async () => {
  await render(<Address address={HOME} />);
  await fireEvent.press(screen.getByText(HOME.address));
  expect(screen.getByText('No additional info')).toBeVisible();
});
