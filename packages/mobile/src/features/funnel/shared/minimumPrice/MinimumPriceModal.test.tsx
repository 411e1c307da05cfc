/*
 * Opens the minimum price modal from a small step and answers it twice, first with Back and then
 * with Accept. The store is filled through plain actions before the render, since the amounts come
 * from the haircut universe and the basket. Only the second answer may call the callback and mark
 * the surcharge as accepted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setCurrentCountry } from '@tolvik/common/country';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Text } from 'react-native';
import { createStore } from '@/data/store/store';
import { withProviders } from '@/testing/withProviders';
import { MinimumPriceModal, useMinPriceModal } from './MinimumPriceModal';

const onAccepted = jest.fn();

/**
 * Spreads the hook's whole result into the modal, so both share the same state.
 */
function Step() {
  const minimumPrice = useMinPriceModal(onAccepted);
  return (
    <>
      <Text onPress={minimumPrice.openMinPriceModal}>Next</Text>
      <MinimumPriceModal {...minimumPrice} />
    </>
  );
}

it('shows the missing amount, and continues only after the customer has accepted it', async () => {
  // The locale and the country come first, because the expectations match English texts and
  // amounts in pounds.
  setI18nConfig({ translations: mobile, locale: 'en' });
  setCurrentCountry('GB');
  const store = createStore();
  // Prices are in pence: a cut of 2550 against a minimum of 4000 leaves 1450 missing, shown as
  // £14.50.
  const prestation = { reference: 'woman_cut', prices: 2550 };
  const haircut = createUniverse('haircut', { woman: [prestation] }, { minimum_price: 4000 });
  store.dispatch({ type: 'UNIVERSES_FETCH_SUCCESS', payload: [haircut] });
  store.dispatch({ type: 'CONFIG_FETCH_SUCCESS', payload: { routes: {} } });
  // Its references must match those of the universe above, or the cut would not be found and
  // priced.
  const basketContent = [{ reference: 'woman', prestations: ['woman_cut'] }];
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: { zone: 1, basketContent } });
  await render(<Step />, withProviders(store));

  await fireEvent.press(screen.getByText('Next'));
  expect(screen.getByText(/minimum booking amount of £40/)).toBeOnTheScreen();
  expect(screen.getByText(/additional costs of £14.50/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Back'));
  // Back must leave no trace, neither a call nor a flag, so that the next press asks again.
  expect(onAccepted).not.toHaveBeenCalled();
  expect(store.getState().basket.minPriceSurchargeAccepted).toBe(false);

  await fireEvent.press(screen.getByText('Next'));
  await fireEvent.press(screen.getByText('Accept'));
  expect(onAccepted).toHaveBeenCalledTimes(1);
  expect(store.getState().basket.minPriceSurchargeAccepted).toBe(true);
});
