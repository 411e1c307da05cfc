import { act, fireEvent, screen } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { openChange } from '../../../../../jest/openChange';
import { CAMILLE, OLIVER } from '../../../../../jest/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '../../../../../jest/phone';
import { Recap } from '../Recap';
import { getAlertTitle } from './modificationTexts';

const { setBasketAttributeValue } = actions.basket;

/** Each of the first customers has one that is yet to come. */
const findCleaning = async (customer = CAMILLE) => {
  await store.dispatch(actions.users.signin(customer));
  const order = marketplace.state.orders.find(
    ({ stage, wishes }) =>
      stage === 'Accepted' && wishes.universe === 'cleaning' && wishes.email === customer.email,
  );
  if (!order) throw new Error(`No cleaning awaits ${customer.email}`);
  return order;
};

const openOrder = (bookingId: string, shouldUpdateAllOccurrences = true) =>
  openChange(
    { Recap },
    { bookingId, bookingType: 'order', mode: 'modification', shouldUpdateAllOccurrences },
  );

const change = (...field: Parameters<typeof setBasketAttributeValue>) =>
  act(() => store.dispatch(setBasketAttributeValue(...field)));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(openPhone);
afterEach(closePhone);

it('leads back to a booking that stays as it is', async () => {
  await openOrder((await findCleaning()).public_id);
  await change('hasPets', !store.getState().basket.hasPets);
  expect(screen.getByRole('button', { name: 'Confirm modifications' })).toBeVisible();
  await change('hasPets', !store.getState().basket.hasPets);
  expect(screen.getByText('You have not made any changes')).toBeVisible();

  marketplace.requests.length = 0;
  await press('Go back to my booking');
  expect(screen.getByText('About the booking')).toBeVisible();
  expect(store.getState().basket).toMatchObject({ mode: 'creation', address: {} });
  expect(marketplace.requests).toEqual([]);
});

it('asks the pro of a booking for another one', async () => {
  const { public_id } = await findCleaning();
  const route = `POST /customer/orders/${public_id}/change_requests`;
  marketplace.replaceAnswer(route, { status: 422, body: { errors: { duration: ['Too long'] } }, times: 1 });
  await openOrder(public_id, false);
  await change('duration', 180);
  expect(screen.getByText('Modification of one session')).toBeVisible();
  expect(screen.getByText(/sent over to Fatou/)).toBeVisible();

  await press('Confirm modifications');
  await screen.findByText('Too long');
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  await press('Confirm modifications');
  await screen.findByText('Your change request has been sent to Fatou.');
  expect(screen.getByText('Messages of the pro')).toBeVisible();
  expect(requestsOf(route).at(-1)?.body).toMatchObject({
    potential: { duration: 180, update_recurrence: false },
  });
});

it('changes a request that no pro has accepted yet at once', async () => {
  const order = await findCleaning(OLIVER);
  const potential = marketplace.state.potentials.find(({ public_id }) => public_id === order.potential);
  if (!potential) throw new Error('Nobody asked for it');
  potential.stage = 'Received';
  const { public_id: bookingId } = potential;
  await openChange({ Recap }, { bookingId, bookingType: 'potential', mode: 'modification' });
  await change('duration', 240);
  expect(screen.queryByText(/Modification of/)).toBeNull();

  await press('Confirm modifications');
  await screen.findByText('Your reservation has been modified.');
  expect(screen.getByText('About the booking')).toBeVisible();
  expect(potential.wishes.duration).toBe(240);
});

it.each([
  [true, true, 'Modification of all your sessions'],
  [true, false, 'Modification of one session'],
  [false, true, 'Modification of your session'],
])('names what changes: regular %s, all sessions %s', (isRecurring, updateAllOccurrences, title) => {
  expect(getAlertTitle(isRecurring, updateAllOccurrences, true)).toBe(title);
});
