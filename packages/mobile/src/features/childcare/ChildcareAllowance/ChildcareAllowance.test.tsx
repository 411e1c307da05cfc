/*
 * Runs the allowance step in the main stack against a mocked marketplace, and checks what it sends
 * and shows. Each test starts from a filled basket and leaves the step through the skip button, so
 * no household answers are needed. The cases are a refused request, a lost response, a failure
 * that arrives on another screen, and the customer's details in the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';
import { ChildcareAllowance } from './ChildcareAllowance';

/**
 * The skip button is rendered only for a family that is eligible for the allowance. If a change to
 * the schedules or the age ends the eligibility, skipStep finds nothing to press.
 */
const BASKET = {
  universe: 'childcare',
  zone: 1,
  address: { address: '12 Rue des Martyrs, 75009 Paris', zip_code: '75009' },
  childrenParams: { childrenCount: 2, youngestChildAge: 'between_3_and_6' },
  basketContent: [{ reference: 'babysitting', prestations: ['recurring_childcare'] }],
  schedules: [{ weekday: 'monday', starts_at: '14:00', ends_at: '19:00' }],
};
const CREATION = 'POST /customer/potentials';
const REFUSAL = { status: 422, body: { errors: ['Too many children'] } };

const skipStep = async () => fireEvent.press(await screen.findByText('Skip this step'));

beforeEach(async () => {
  await openCamillesPhone();
  // Eligibility is computed from the current universe, so the universes are loaded before the
  // screen opens.
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: BASKET });
  await openMainStack(store, { ChildcareRecurrentSummary: 'The request is made', ChildcareAllowance });
});
afterEach(closePhone);

it.each([
  ['is refused', () => marketplace.mockResponse(CREATION, REFUSAL), 'Too many children'],
  ['gets no response', () => marketplace.injectFault(CREATION, { drop: true }), /network/i],
])('can be sent again after it %s, without a validation', async (_, fail, reason) => {
  // Keeps the function that ends the fault, so that the second attempt can succeed.
  const restore = fail();
  await skipStep();
  await screen.findByText(reason);
  restore();
  await skipStep();
  await screen.findByText('The request is made');
  expect(requestsOf('POST /customer/potentials/validate')).toEqual([]);
});

it('reports a failure on the screen that a push has opened meanwhile', async () => {
  marketplace.mockResponse(CREATION, REFUSAL);
  const release = marketplace.holdResponse(CREATION);
  await skipStep();
  // Waits until the request has left, so that the screen changes while its answer is still held
  // back.
  await waitFor(() => expect(requestsOf(CREATION)).not.toHaveLength(0));
  await act(() => navigationRef.navigate('MainStack', { screen: 'ChildcareRecurrentSummary' }));
  release();
  await screen.findByText('Error whilst sending your booking');
});

it('sends the name and phone number of the customer', async () => {
  await skipStep();
  await screen.findByText('The request is made');
  const customer = { first_name: 'Camille', phone: expect.stringMatching(/^\+33/) };
  // Comparing the whole list also proves that only one request was sent.
  expect(requestsOf(CREATION)).toEqual([
    expect.objectContaining({ body: { potential: expect.objectContaining(customer) } }),
  ]);
});
