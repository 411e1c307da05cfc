/*
 * Runs the options step on the test store with a stack of two screens, so that going on can be
 * recognised by the text of the second one. Each test fills the basket before it renders, because
 * the step takes the cleaning and the chosen options from the store. The cases cover outdated
 * prices, a failed request and a booking without a cleaning.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { BasketState } from '@tolvik/common/basket/basketState';
import { cleaningOption, regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { createPlainStack } from '@/testing/createPlainStack';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { CleaningOptions } from './CleaningOptions';

const ROUTE = 'GET /customer/options';
const Stack = createPlainStack();

const openStep = (choices: Partial<BasketState>) => {
  // The first test passes no `mode` and relies on the 'creation' that this reset leaves: chosen
  // options are compared with the offer only in that mode.
  store.dispatch(actions.basket.reset('cleaning'));
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: { zone: 1, ...choices } });
  return render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="CleaningOptions" component={CleaningOptions} />
        <Stack.Screen name="CleaningAnimals">{() => <Text>Any pets?</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
};
const next = () => fireEvent.press(screen.getByRole('button', { name: 'Next' }));

beforeEach(openPhone);
afterEach(closePhone);

describe('options that were chosen for a one-off cleaning', () => {
  // Differs from the 200 of the offer, so a replaced price can be told from a kept one.
  const pricing = { user_price: 990, member_price: 990 };
  const cleaningPrestationOptions = ['house_cleaning_products', 'fridge_and_oven'].map((reference) => ({
    ...cleaningOption(reference),
    pricing,
  }));
  const getPrices = () =>
    store
      .getState()
      .basket.cleaningPrestationOptions?.map((option) => [option.reference, option.pricing.user_price]);

  it('get the prices of a regular one, or disappear if it does not have them', async () => {
    await openStep({ cleaningPrestation: regularCleaning, cleaningPrestationOptions });
    // The basket changes in an effect that runs after the offer has loaded, hence the wait. The
    // products go from 990 to 200, and `fridge_and_oven` is dropped because a regular cleaning
    // does not offer it.
    await waitFor(() => expect(getPrices()).toEqual([['house_cleaning_products', 200]]));
  });

  it('keep their prices in an existing booking', async () => {
    await openStep({ mode: 'modification', cleaningPrestation: regularCleaning, cleaningPrestationOptions });
    // Before the offer is on screen the prices could not have changed yet, and the check would
    // prove nothing.
    await screen.findByRole('checkbox', { name: /Cleaning products/ });
    expect(getPrices()).toEqual([
      ['house_cleaning_products', 990],
      ['fridge_and_oven', 990],
    ]);
  });
});

it('lets the customer go on if the options fail to load', async () => {
  marketplace.mockResponse(ROUTE, { status: 500, body: { errors: ['Out of order'] } });
  await openStep({ cleaningPrestation: regularCleaning });
  await screen.findByText('Out of order');
  await next();
  expect(screen.getByText('Any pets?')).toBeVisible();
});

it('lets the customer go on if the record of the booking contains no cleaning', async () => {
  await openStep({ mode: 'modification' });
  // The query gets no `prestationReference` here, and the step must not show a loader for it.
  expect(screen.queryByLabelText(/^Loading/)).toBeNull();
  await next();
  expect(screen.getByText('Any pets?')).toBeVisible();
});
