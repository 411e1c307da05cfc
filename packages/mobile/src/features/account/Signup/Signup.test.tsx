import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, getUsers, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { Signup } from './Signup';

const EMAIL_CHECK = 'POST /user/email_exists';

beforeEach(openPhone);
afterEach(closePhone);

it('closes when the response to an earlier sign-in arrives', async () => {
  await openMainStack(store, { Signup });
  expect(screen.getByLabelText('First name')).toBeVisible();
  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  await screen.findByText('Home');
});

const HOME = { address: '1 Rue X', street_name: 'Rue X', city: 'Paris', zip_code: '75009', lat: 48, lng: 2 };

/** Everything but the salutation. Phones add a space after a suggested word. */
const fillInTexts = async () => {
  store.dispatch(actions.basket.setBasketAttributeValue('address', HOME));
  await openMainStack(store, { Signup });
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

it('creates no account for a customer who goes back while the email address is checked', async () => {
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
