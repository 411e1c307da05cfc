/*
 * Runs the address step with a real store and navigation against a mocked marketplace. Most tests
 * put an address into the basket, press Next and check which screen opens. Held and failing
 * responses cover the order in which the availability and the previous pros arrive, as well as
 * customers who change the address in the meantime.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { ProAccount } from '@tolvik/common/pros/types';
import { Text } from 'react-native';
import { proAccounts } from '@/data/endpoints/proAccounts';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { createPlainStack } from '@/testing/createPlainStack';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { withProviders } from '@/testing/withProviders';
import { LocationSelection } from './LocationSelection';

const AVAILABILITY = 'GET /customer/pro_accounts/check_availability';
const PREVIOUS_PROS = 'GET /customer/pro_accounts/previous';
/**
 * A successful response without any pros, as opposed to a failed request.
 */
const NO_PROS = { body: { data: { available: false } } };

const MARTYRS = {
  address: '12 Rue des Martyrs, 75009 Paris, France',
  street_name: 'Rue des Martyrs',
  city: 'Paris',
  zip_code: '75009',
  lat: 48.8778,
  lng: 0,
};

const Stack = createPlainStack();
/**
 * The other screens show just their name, so "This is …" tells where the customer ended up, and
 * its absence that the step is still open.
 */
const createTextScreen = (name: string) => () => <Text>{`This is ${name}`}</Text>;
const OTHER_SCREENS = [
  'Home',
  'Categories',
  'CleaningPrestations',
  'ChildcareChildSelection',
  'PreviousPros',
  'SignIn',
];

/**
 * The address is in the basket before the first render, so Next can be pressed without typing.
 * Home lies below the step in the initial state, which gives goBack a screen to return to.
 */
const openStep = async (universe: UniverseReference) => {
  store.dispatch(actions.basket.reset(universe));
  store.dispatch(actions.basket.setBasketAttributeValue('address', MARTYRS));
  await render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'LocationSelection' }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="LocationSelection" component={LocationSelection} />
        {OTHER_SCREENS.map((name) => (
          <Stack.Screen key={name} name={name} component={createTextScreen(name)} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
};

const pressNext = async () => {
  const next = screen.getByRole('button', { name: 'Next' });
  // Enabled once the catalogue of the customer's country has loaded.
  await waitFor(() => expect(next).toBeEnabled());
  await fireEvent.press(next);
};

// The list of previous addresses needs the catalogue too: its section stays hidden without one.
beforeEach(async () => {
  await openPhone();
  await store.dispatch(actions.universes.fetch());
});
afterEach(closePhone);

// The step depends on the service, and for coaches the lack of pros nearby doesn't stop the
// customer.
it.each<[UniverseReference, 'yes' | 'no', string]>([
  ['cleaning', 'yes', 'CleaningPrestations'],
  ['childcare', 'yes', 'ChildcareChildSelection'],
  ['haircut', 'yes', 'Categories'],
  // Coaches also work by video.
  ['sports_coaching', 'no', 'Categories'],
])('opens the first step of %s (pros nearby: %s)', async (universe, hasProsNearby, step) => {
  // The other rows rely on the marketplace's default response.
  if (hasProsNearby === 'no') marketplace.mockResponse(AVAILABILITY, NO_PROS);
  await openStep(universe);
  await pressNext();
  await screen.findByText(`This is ${step}`);
});

// The same response that lets coaches continue opens the modal for beauty, and its button leads
// back to Home.
it('sends customers without pros nearby back to the other services', async () => {
  marketplace.mockResponse(AVAILABILITY, NO_PROS);
  await openStep('beauty');
  await pressNext();
  await fireEvent.press(await screen.findByRole('button', { name: /pick another service/ }));
  await screen.findByText('This is Home');
});

it('comes back after a sign-in for the addresses of earlier bookings', async () => {
  await openStep('cleaning');
  await fireEvent.press(screen.getByText('Log in to see your past addresses'));
  const params = expect.objectContaining({ nextScreen: 'LocationSelection' });
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'SignIn', params });
});

it('does not continue with an address that the customer has begun to correct', async () => {
  // Keeps the check pending, so that the address can be edited between the press and the response.
  const respond = marketplace.holdResponse(AVAILABILITY);
  await openStep('cleaning');
  await pressNext();
  await fireEvent.changeText(screen.getByLabelText('Your full address'), '8 r');
  respond();
  // Wait until the response has reached the store. Otherwise the next assertion would pass simply
  // because nothing has happened yet.
  await waitFor(() => expect(store.getState().proAccounts.availability.isLoaded).toBe(true));
  expect(screen.queryByText(/This is/)).toBeNull();
});

describe('for a customer with an account', () => {
  beforeEach(async () => {
    await store.dispatch(actions.users.signin(CAMILLE));
  });

  it('shows why the previous pros failed to load, and continues at the next try', async () => {
    // Fails once, so the second press gets a working response.
    marketplace.mockResponse(PREVIOUS_PROS, { status: 500, body: { message: 'Too busy' }, times: 1 });
    await openStep('childcare');
    await pressNext();
    await screen.findByText('Too busy');
    // The same button is pressed again right away, so the delay between presses has to be skipped.
    skipPressDelay();
    // Held until the availability has loaded, to prove that the step waits for both responses.
    // With an account, childcare then leads to PreviousPros, not to ChildcareChildSelection as in
    // the table above.
    const respond = marketplace.holdResponse(PREVIOUS_PROS);
    await pressNext();
    // The previous pros arrive last.
    await waitFor(() => expect(store.getState().proAccounts.availability.isLoaded).toBe(true));
    respond();
    await screen.findByText('This is PreviousPros');
  });

  // Both orders are tested: whichever request fails, its error must not wait for the other one.
  it.each([
    [PREVIOUS_PROS, AVAILABILITY],
    [AVAILABILITY, PREVIOUS_PROS],
  ])('shows the error of %s while %s is still pending', async (failed, awaited) => {
    marketplace.mockResponse(failed, { status: 500, body: { message: 'Too busy' }, times: 1 });
    const respond = marketplace.holdResponse(awaited);
    await openStep('cleaning');
    await pressNext();
    await screen.findByText('Too busy');
    // The failed search has ended although one response is still held, so the customer can try
    // again.
    expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled();
    respond();
    skipPressDelay();
    await pressNext();
    await screen.findByText('This is CleaningPrestations');
  });

  it('replaces a half-typed address with the selected one', async () => {
    // Fails at every try, which keeps the customer on this step, where the field can still be
    // checked.
    marketplace.mockResponse(AVAILABILITY, { status: 500, body: { message: 'Too busy' } });
    await openStep('cleaning');
    const field = screen.getByLabelText('Your full address');
    await fireEvent(field, 'focus');
    await fireEvent.changeText(field, '8 r');
    // Leaving the field with an incomplete address brings up the error that the selection has to
    // clear.
    await fireEvent(field, 'blur', { nativeEvent: {} });
    expect(screen.getByText('The address is invalid')).toBeVisible();
    await fireEvent.press(await screen.findByText(/Rue de la Paroisse/));
    await screen.findByText('Too busy');
    expect(field).toHaveDisplayValue(/Rue de la Paroisse/);
    expect(screen.queryByText('The address is invalid')).toBeNull();
  });

  // The zone is 1 both before and after, so the result differs only in the pro, who is dropped
  // from the choices.
  it('removes a chosen pro who does not work near the new address', async () => {
    const pro: ProAccount = { id: 9, public_id: 'pro_far', first_name: 'Zoé', gender: 'woman' };
    await openStep('cleaning');
    store.dispatch(actions.basket.setBasketAttributeValue('zone', 1));
    store.dispatch(
      actions.basket.setBasketAttributeValue('proChoices', [
        { id: 9, pro, value: 'only', source: 'previous_pro' },
      ]),
    );
    await pressNext();
    await screen.findByText('This is CleaningPrestations');
    expect(store.getState().basket).toMatchObject({ zone: 1, proChoices: [] });
  });

  // Two addresses are chosen in a row, and the first response arrives last. It says that pros are
  // available, the second that there are none, and the second has to win.
  it('ignores a late response for an earlier address', async () => {
    let respondLate = (_: { data: { available: boolean } }) => {};
    const lateResponse = new Promise<{ data: { available: boolean } }>((resolve) => {
      respondLate = resolve;
    });
    // Replaces the first check only. The second one reaches the marketplace and gets NO_PROS.
    jest.spyOn(proAccounts, 'checkAvailability').mockReturnValueOnce(lateResponse);
    marketplace.mockResponse(AVAILABILITY, NO_PROS);

    await openStep('cleaning');
    await fireEvent.press(await screen.findByText(/Rue des Martyrs/));
    await fireEvent.press(screen.getByText(/Rue de la Paroisse/));
    // The modal proves that the second response has been handled before the first one is released.
    await screen.findByText(/We're coming as soon as possible/);
    // Inside act, so that updates caused by the late response are applied before the assertions.
    await act(async () => respondLate({ data: { available: true } }));
    expect(screen.queryByText(/This is/)).toBeNull();
    expect(store.getState().proAccounts.availability.available).toBe(false);
  });
});
