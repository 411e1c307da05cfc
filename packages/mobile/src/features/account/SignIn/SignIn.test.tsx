import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { EMPTY_ADDRESS } from '@tolvik/common/addressDetail';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { Platform, Text } from 'react-native';
import { actions } from '@/data/store/actions';
import { standIns } from '@/integrations/standIns';
import { trackingTransparency } from '@/integrations/tracking/trackingTransparency';
import type { AccountStepParams } from '@/navigation/params';
import { createPlainStack } from '@/testing/createPlainStack';
import { CAMILLE, OLIVER } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { readTexts } from '@/testing/readTexts';
import { withProviders } from '@/testing/withProviders';
import { SignIn } from './SignIn';

const PREVIOUS_PROS = 'GET /customer/pro_accounts/previous';

const Stack = createPlainStack();
const navigation = createNavigationContainerRef();
const createFakeScreen = (name: string) => () => <Text>{`This is ${name}`}</Text>;
const OTHER_SCREENS = ['CleaningDuration', 'PreviousPros', 'SignupChoice', 'MainTabs'].map((name) => ({
  name,
  component: createFakeScreen(name),
}));

const openSignIn = (params?: AccountStepParams) =>
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ index: 1, routes: [{ name: 'CleaningDuration' }, { name: 'SignIn', params }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="SignIn" component={SignIn} />
        {OTHER_SCREENS.map((otherScreen) => (
          <Stack.Screen key={otherScreen.name} {...otherScreen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );

const signInWith = async ({ email, password }: typeof CAMILLE) => {
  await fireEvent.changeText(screen.getByLabelText('E-mail'), email);
  await fireEvent.changeText(screen.getByLabelText('Password'), password);
  await fireEvent.press(screen.getByRole('button', { name: 'Log in' }));
};

beforeEach(async () => {
  await openPhone();
  await store.dispatch(actions.universes.fetch());
  const { setBasketAttributeValue } = actions.basket;
  store.dispatch(setBasketAttributeValue('universe', 'cleaning'));
  store.dispatch(setBasketAttributeValue('hasPets', false));
  store.dispatch(setBasketAttributeValue('address', { ...EMPTY_ADDRESS, zip_code: '75011' }));
});
afterEach(async () => {
  jest.restoreAllMocks();
  await closePhone();
});

describe('during a booking', () => {
  const BOOKING_STEP = { nextScreen: 'CleaningDuration' } as const;

  it('offers the pros of earlier sessions who do the chosen services', async () => {
    const payload = { cleaningPrestation: regularCleaning, duration: 120 };
    store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload });
    await openSignIn(BOOKING_STEP);
    await signInWith(CAMILLE);
    await screen.findByText('This is PreviousPros');
    const prestations = [regularCleaning.reference];
    expect(requestsOf(PREVIOUS_PROS)[0]?.query).toMatchObject({ prestations, duration: '120' });
  });

  it('opens the next step when the request for previous pros fails', async () => {
    marketplace.injectFault(PREVIOUS_PROS, { drop: true });
    await openSignIn(BOOKING_STEP);
    await signInWith(CAMILLE);
    await screen.findByText('This is CleaningDuration');
  });

  it('uses the cached catalogue when its refetch has failed', async () => {
    marketplace.injectFault('GET /universes', { drop: true });
    await store.dispatch(actions.universes.fetch());
    await openSignIn(BOOKING_STEP);
    await signInWith(CAMILLE);
    await screen.findByText('This is PreviousPros');
  });

  it('waits for the catalogue of the customer’s country', async () => {
    marketplace.injectFault('GET /universes', { drop: true });
    await openSignIn(BOOKING_STEP);
    await signInWith(OLIVER);
    await waitFor(() => expect(store.getState().universes.errors).not.toEqual([]));
    expect(screen.queryByText(/This is/)).toBeNull();

    marketplace.injectFault('GET /universes', {});
    await act(() => store.dispatch(actions.universes.fetch()));
    await screen.findByText(/This is/);
  });
});

it('accepts an email address with the space that phones add, and sends it without', async () => {
  await openSignIn();
  await signInWith({ ...CAMILLE, email: `${CAMILLE.email} ` });
  await screen.findByText('This is MainTabs');
  expect(requestsOf('POST /session')).toMatchObject([{ body: { user: CAMILLE } }]);
});

it('keeps the typed password when the server rejects it', async () => {
  await openSignIn();
  await signInWith({ ...CAMILLE, password: 'forgotten' });
  await screen.findByText('Incorrect email or password');
  expect(screen.getByLabelText('Password')).toHaveProp('value', 'forgotten');
  expect(screen.getByRole('button', { name: 'Log in' })).not.toBeBusy();
});

it('accepts a new attempt after the customer has left the screen during a sign-in', async () => {
  const respond = marketplace.holdResponse('POST /session');
  await openSignIn();
  await signInWith(CAMILLE);
  await act(() => navigation.navigate('SignupChoice' as never));
  await act(() => navigation.goBack());
  await signInWith(CAMILLE);
  await screen.findByText('This is MainTabs');
  respond();
});

it('is skipped on the way back when the customer has signed in on a later screen', async () => {
  await openSignIn();
  await fireEvent.press(screen.getByRole('button', { name: 'Create an account' }));
  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  await screen.findByText('This is SignupChoice');
  await act(() => navigation.goBack());
  await screen.findByText('This is CleaningDuration');
});

it('closes when the response to an earlier sign-in arrives', async () => {
  await openSignIn();
  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  await screen.findByText('This is CleaningDuration');
});

describe('social login', () => {
  it.each([
    ['ios', 'authorized', ['Facebook', 'Google', 'Apple']],
    ['ios', 'denied', ['Google', 'Apple']],
    ['android', 'unavailable', ['Facebook', 'Google']],
  ] as const)('on %s with tracking %s offers %j', async (system, status, services) => {
    jest.replaceProperty(Platform, 'OS', system);
    jest.spyOn(trackingTransparency, 'getStatus').mockResolvedValue(status);
    await openSignIn();
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    const buttons = readTexts().filter((text) => text.startsWith('Connect with'));
    expect(buttons).toEqual(services.map((service) => `Connect with ${service}`));
  });

  it('signs in with Apple, then goes home', async () => {
    standIns.social.answer('apple', { accessToken: 'known-camille' });
    await openSignIn();
    await fireEvent.press(screen.getByRole('button', { name: 'Connect with Apple' }));
    await screen.findByText('This is MainTabs');
    expect(store.getState().users.thirdPartyAuth.accessToken).toBeUndefined();
  });

  it.each([
    ['cancel', 'We were unable to log you in via your Google account.'],
    [{ accessToken: 'new-lea' }, /you don’t have an existing Tolvik account/],
  ] as const)('explains why the login result %j does not sign the customer in', async (answer, message) => {
    standIns.social.answer('google', answer);
    await openSignIn();
    await fireEvent.press(screen.getByRole('button', { name: 'Connect with Google' }));
    await screen.findByText(message);
    expect(screen.getByRole('button', { name: 'Connect with Google' })).not.toBeBusy();
  });
});
