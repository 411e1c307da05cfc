import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { actions } from '@/data/store/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';
import { ChildcareAllowance } from './ChildcareAllowance';

const BASKET = {
  universe: 'childcare',
  zone: 1,
  address: { address: '12 Rue des Martyrs, 75009 Paris', zip_code: '75009' },
  childrenParams: { childrenCount: 2, youngestChildAge: 'between_3_and_6' },
  basketContent: [{ reference: 'babysitting', prestations: ['recurring_childcare'] }],
  schedules: [{ weekday: 'monday', starts_at: '14:00', ends_at: '19:00' }],
};
const CREATION = 'POST /customer/potentials';
const VALIDATION = 'POST /customer/potentials/validate';

const skipStep = async () => fireEvent.press(await screen.findByText('Skip this step'));
const countPotentials = () => marketplace.state.potentials.length;

let before: number;

beforeEach(async () => {
  await openCamillesPhone();
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: BASKET });
  before = countPotentials();
  await openMainStack(store, { ChildcareRecurrentSummary: 'The request is made', ChildcareAllowance });
});
afterEach(closePhone);

it('warns about a duplicate request when the customer retries after a lost response', async () => {
  const reconnect = marketplace.injectFault(CREATION, { drop: true });
  await skipStep();
  await screen.findByText(/network/i);
  reconnect();
  await skipStep();
  await fireEvent.press(await screen.findByText('Back'));
  expect(countPotentials()).toBe(before + 1);

  await skipStep();
  await fireEvent.press(await screen.findByText('Yes, book'));
  await screen.findByText('The request is made');
  expect(countPotentials()).toBe(before + 2);
});

it('retries without a warning when the server has rejected the request', async () => {
  marketplace.mockResponse(CREATION, { status: 503, body: { errors: ['Try later'] }, times: 1 });
  await skipStep();
  await screen.findByText('Try later');
  await skipStep();
  await screen.findByText('The request is made');
  expect(countPotentials()).toBe(before + 1);
});

it('reports a failure on the screen that a push has opened meanwhile', async () => {
  marketplace.mockResponse(CREATION, { status: 422, body: { errors: ['Too many children'] } });
  const release = marketplace.holdResponse(CREATION);
  await skipStep();
  await waitFor(() => expect(requestsOf(CREATION)).not.toHaveLength(0));
  await act(() => navigationRef.navigate('MainStack', { screen: 'ChildcareRecurrentSummary' }));
  release();
  await screen.findByText('Error whilst sending your booking');
});

it('sends the name and phone number of the customer, also if the time slots are outdated', async () => {
  const fetchedAt = localDateTime().subtract(2, 'hour');
  const { closedTimeSlots } = store.getState().basket;
  await act(() =>
    store.dispatch(
      actions.basket.setBasketAttributeValue('closedTimeSlots', { ...closedTimeSlots, fetchedAt }),
    ),
  );
  await skipStep();
  await screen.findByText('The request is made');
  const customer = { first_name: 'Camille', phone: expect.stringMatching(/^\+33/) };
  for (const route of [VALIDATION, CREATION])
    expect(requestsOf(route)).toEqual([
      expect.objectContaining({ body: { potential: expect.objectContaining(customer) } }),
    ]);
});
