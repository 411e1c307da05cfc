import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { ProAccount } from '@tolvik/common/pros/types';
import { Text } from 'react-native';
import { proAccounts } from '@/data/endpoints/proAccounts';
import { actions } from '@/data/store/actions';
import { createPlainStack } from '../../../../jest/createPlainStack';
import { CAMILLE } from '../../../../jest/openMarketplace';
import { closePhone, marketplace, openPhone, store } from '../../../../jest/phone';
import { skipPressDelay } from '../../../../jest/skipPressDelay';
import { withProviders } from '../../../../jest/withProviders';
import { LocationSelection } from './LocationSelection';

const AVAILABILITY = 'GET /customer/pro_accounts/check_availability';
const PREVIOUS_PROS = 'GET /customer/pro_accounts/previous';
const NOBODY = { body: { data: { available: false } } };

const MARTYRS = {
  address: '12 Rue des Martyrs, 75009 Paris, France',
  street_name: 'Rue des Martyrs',
  city: 'Paris',
  zip_code: '75009',
  lat: 48.8778,
  lng: 0,
};

const Stack = createPlainStack();
const place = (name: string) => () => <Text>{`This is ${name}`}</Text>;
const PLACES = ['Home', 'Categories', 'CleaningPrestations', 'ChildcareChildSelection', 'PreviousPros'];

const openStep = async (universe: UniverseReference) => {
  store.dispatch(actions.basket.reset(universe));
  store.dispatch(actions.basket.setBasketAttributeValue('address', MARTYRS));
  await render(
    <NavigationContainer
      initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'LocationSelection' }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="LocationSelection" component={LocationSelection} />
        {PLACES.map((name) => (
          <Stack.Screen key={name} name={name} component={place(name)} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
};

const pressNext = async () => {
  const next = screen.getByRole('button', { name: 'Next' });
  // A customer who has just signed in may bring another catalogue along.
  await waitFor(() => expect(next).toBeEnabled());
  await fireEvent.press(next);
};

beforeEach(async () => {
  await openPhone();
  await store.dispatch(actions.universes.fetch());
});
afterEach(closePhone);

it.each<[UniverseReference, 'somebody' | 'nobody', string]>([
  ['cleaning', 'somebody', 'CleaningPrestations'],
  ['childcare', 'somebody', 'ChildcareChildSelection'],
  ['haircut', 'somebody', 'Categories'],
  // Coaches also work by video.
  ['sports_coaching', 'nobody', 'Categories'],
])('leads to the first step of %s, with %s near', async (universe, near, step) => {
  if (near === 'nobody') marketplace.mockResponse(AVAILABILITY, NOBODY);
  await openStep(universe);
  await pressNext();
  await screen.findByText(`This is ${step}`);
});

it('sends whoever lives where nobody works back to the other services', async () => {
  marketplace.mockResponse(AVAILABILITY, NOBODY);
  await openStep('beauty');
  await pressNext();
  await fireEvent.press(await screen.findByRole('button', { name: /pick another service/ }));
  await screen.findByText('This is Home');
});

describe('for a customer with an account', () => {
  beforeEach(async () => {
    await store.dispatch(actions.users.signin(CAMILLE));
  });

  it('shows why the earlier pros are not known, and goes on at the next try', async () => {
    marketplace.mockResponse(PREVIOUS_PROS, { status: 500, body: { message: 'Too busy' }, times: 1 });
    await openStep('childcare');
    await pressNext();
    await screen.findByText('Too busy');
    skipPressDelay();
    await pressNext();
    await screen.findByText('This is PreviousPros');
  });

  it.each([
    [PREVIOUS_PROS, AVAILABILITY],
    [AVAILABILITY, PREVIOUS_PROS],
  ])('shows that %s failed while %s is still awaited', async (failed, awaited) => {
    marketplace.mockResponse(failed, { status: 500, body: { message: 'Too busy' }, times: 1 });
    const answer = marketplace.holdResponse(awaited);
    await openStep('cleaning');
    await pressNext();
    await screen.findByText('Too busy');
    expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled();
    answer();
    skipPressDelay();
    await pressNext();
    await screen.findByText('This is CleaningPrestations');
  });

  it('gives up a pro who does not come to the new address', async () => {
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

  it('believes the answer about the newest address only', async () => {
    let answerLate = (_: { data: { available: boolean } }) => {};
    const lateAnswer = new Promise<{ data: { available: boolean } }>((resolve) => {
      answerLate = resolve;
    });
    jest.spyOn(proAccounts, 'checkAvailability').mockReturnValueOnce(lateAnswer);
    marketplace.mockResponse(AVAILABILITY, NOBODY);

    await openStep('cleaning');
    await fireEvent.press(await screen.findByText(/Rue des Martyrs/));
    await fireEvent.press(screen.getByText(/Rue de la Paroisse/));
    await screen.findByText(/We're coming as soon as possible/);
    await act(async () => answerLate({ data: { available: true } }));
    expect(screen.queryByText(/This is/)).toBeNull();
    expect(store.getState().proAccounts.availability.available).toBe(false);
  });
});
