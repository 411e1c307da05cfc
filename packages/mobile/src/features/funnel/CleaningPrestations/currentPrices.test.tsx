/*
 * Checks which prices the basket holds once the step for the cleaning or the one for its options
 * has loaded its offer. Each step is mounted alone, with a basket that starts from old prices, and
 * the same tests run for a new booking and for one that is being changed. Prices are read from the
 * store and not from the screen, so the checks don't depend on how they are formatted.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { cleaningOption, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import type { ComponentType } from 'react';
import { actions } from '@/data/store/actions';
import { createPlainStack } from '@/testing/createPlainStack';
import { closePhone, openPhone, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { CleaningOptions } from '../CleaningOptions/CleaningOptions';
import { CleaningPrestations } from './CleaningPrestations';

const Stack = createPlainStack();

/** A price from before the last change of the price list. */
const OLD_PRICE = {
  user_price: 990,
  user_price_after_tax: 495,
  member_price: 990,
  member_price_after_tax: 495,
};

const openStep = async (step: ComponentType, choices: Partial<BasketState>) => {
  store.dispatch(actions.basket.reset('cleaning'));
  // Comes after the reset, so that the given choices, `mode` among them, replace its defaults.
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: { zone: 1, ...choices } });
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Step" component={step} />
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
};

/**
 * The cleaning comes first, then the options in basket order: [990, 200] is a cleaning at 990 with
 * one option at 200. A basket without options gives a single entry.
 */
const getPrices = () => {
  const { cleaningPrestation, cleaningPrestationOptions = [] } = store.getState().basket;
  return [cleaningPrestation, ...cleaningPrestationOptions].map((chosen) => chosen?.pricing.user_price);
};

beforeEach(openPhone);
afterEach(closePhone);

// The last two columns are the prices expected for the cleaning and for its option. In the second
// row both equal the 990 they start with.
describe.each([
  ['a new booking has the current prices', 'creation', 2490, 200],
  ['a booking that is being changed keeps its prices', 'modification', 990, 990],
] as const)('%s', (_, mode, cleaningPrice, optionPrice) => {
  // Only the pricing departs from the fixtures; the references stay, so the entries of the offer
  // can still be matched.
  const cleaningPrestation = { ...regularCleaning, pricing: OLD_PRICE };
  const cleaningPrestationOptions = [{ ...cleaningOption('house_cleaning_products'), pricing: OLD_PRICE }];

  it('of the cleaning', async () => {
    await openStep(CleaningPrestations, { mode, cleaningPrestation, weekly_recurrence: 0.5 });
    // In the second row the expected price is there from the start and `waitFor` would pass at
    // once, so the offer has to be on screen first.
    await screen.findByRole('checkbox', { name: /Regular cleaning/ });
    await waitFor(() => expect(getPrices()).toEqual([cleaningPrice]));
    expect(store.getState().basket.weekly_recurrence).toBe(0.5);
  });

  it('of its options', async () => {
    await openStep(CleaningOptions, { mode, cleaningPrestation, cleaningPrestationOptions });
    const option = await screen.findByRole('checkbox', { name: /Cleaning products/ });
    // The cleaning stays at 990 in both rows, because the options step writes nothing but the
    // options.
    await waitFor(() => expect(getPrices()).toEqual([990, optionPrice]));
    // Options are compared by reference, so the press removes the chosen one even after its
    // pricing was replaced, and only the cleaning is left.
    await fireEvent.press(option);
    expect(getPrices()).toEqual([990]);
  });
});

it('replaces a cleaning that is no longer offered, without a paid membership for a regular one', async () => {
  await openStep(CleaningPrestations, {
    cleaningPrestation: { ...regularCleaning, reference: 'retired' },
    isMembershipRequested: true,
  });
  await waitFor(() => expect(getPrices()).toEqual([2490]));
  expect(store.getState().basket.isMembershipRequested).toBe(false);
});
