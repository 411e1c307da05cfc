import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { standIns } from '@/integrations/standIns';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, getUsers, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';
import { SignIn } from '../SignIn/SignIn';
import { SignupChoice } from '../SignupChoice/SignupChoice';
import { Signup } from './Signup';

const EMAIL_CHECK = 'POST /user/email_exists';
const HOME = { address: '1 Rue X', street_name: 'Rue X', city: 'Paris', zip_code: '75009', lat: 48, lng: 2 };

beforeEach(async () => {
  await openPhone();
  store.dispatch(actions.basket.setBasketAttributeValue('address', HOME));
});
afterEach(closePhone);

it('closes when the response to an earlier sign-in arrives', async () => {
  await openMainStack(store, { Signup });
  expect(screen.getByLabelText('First name')).toBeVisible();
  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  await screen.findByText('Home');
});

/** Everything but the salutation. Phones add a space after a suggested word. */
const fillInTexts = async () => {
  for (const [label, text] of [
    ['First name', 'Paul '],
    ['Last name', 'Petit '],
    ['Phone', '0612345678'],
    ['E-mail', 'paul@example.com '],
    ['Password', 'long-enough'],
  ] as const)
    await fireEvent.changeText(screen.getByLabelText(label), text);
};

it('says that the salutation is missing, and sends names without the spaces around them', async () => {
  await openMainStack(store, { Signup });
  await fillInTexts();
  const submit = screen.getByRole('button', { name: 'Create an account' });
  expect(submit).toBeDisabled();
  expect(screen.getByText('Still needed: Ms/Mrs or Mr')).toBeVisible();

  await fireEvent.press(screen.getByRole('radio', { name: 'Mr' }));
  expect(screen.queryByText(/^Still needed/)).toBeNull();
  await fireEvent.press(submit);
  await screen.findByText('Home');
  const [{ body } = {}] = requestsOf('POST /user');
  const user = { first_name: 'Paul', last_name: 'Petit', email: 'paul@example.com' };
  expect(body).toMatchObject({ user });
});

it('shows why the server refuses the account, and succeeds at the next try', async () => {
  marketplace.mockResponse('POST /user', { status: 422, body: { errors: ['Invalid phone'] }, times: 1 });
  await openMainStack(store, { Signup });
  await fillInTexts();
  await fireEvent.press(screen.getByRole('radio', { name: 'Mr' }));
  const submit = screen.getByRole('button', { name: 'Create an account' });
  await fireEvent.press(submit);
  await screen.findByText('Invalid phone');
  skipPressDelay();
  await fireEvent.press(submit);
  await screen.findByText('Home');
});

it('creates no account for a customer who goes back while the email address is checked', async () => {
  await openMainStack(store, { Signup });
  await fillInTexts();
  await fireEvent.press(screen.getByRole('radio', { name: 'Mr' }));
  const respond = marketplace.holdResponse(EMAIL_CHECK);
  await fireEvent.press(screen.getByRole('button', { name: 'Create an account' }));
  await waitFor(() => expect(requestsOf(EMAIL_CHECK)).toHaveLength(1));

  await act(() => navigationRef.goBack());
  respond();
  await waitFor(() => expect(store.getState().newUser.emailTaken.isLoaded).toBe(true));
  expect(requestsOf('POST /user')).toEqual([]);
  expect(getUsers().isSignedIn).toBe(false);
});

describe('during a booking, leads back to it', () => {
  const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

  beforeEach(async () => {
    await store.dispatch(actions.universes.fetch());
    await openMainStack(store, { Recap: 'My booking', Signup, SignupChoice, SignIn });
    await act(() => navigationRef.dispatch(CommonActions.setParams({ nextScreen: 'Recap' })));
    await press('Create an account');
  });

  it('after a sign-up with Google', async () => {
    standIns.social.answer('google', { accessToken: 'new-lea' });
    await press('Sign up with Google');
    await fireEvent.changeText(await screen.findByLabelText('Phone'), '0612345678');
    marketplace.mockResponse('POST /user/create_with_token', { status: 503, body: {}, times: 1 });
    await press('Create an account');
    await screen.findByText(/something went wrong/);
    skipPressDelay();
    await press('Create an account');
    await screen.findByText('My booking');
  });

  it('after a sign-in, because the email address already has an account', async () => {
    // Customers with earlier sessions are first asked which of their pros they want.
    marketplace.mockResponse('GET /customer/pro_accounts/previous', { body: { data: [] } });
    await press('Continue with an email address');
    await fillInTexts();
    await fireEvent.changeText(screen.getByLabelText('E-mail'), CAMILLE.email);
    await fireEvent.press(screen.getByRole('radio', { name: 'Mr' }));
    await press('Create an account');
    await press('Sign in');
    await fireEvent.changeText(screen.getByLabelText('Password'), CAMILLE.password);
    await press('Log in');
    await screen.findByText('My booking');
  });
});
