import { fireEvent, screen } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { openMainStack } from '../../../../jest/openMainStack';
import { closePhone, marketplace, openCamillesPhone, store } from '../../../../jest/phone';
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

const skip = async () => fireEvent.press(await screen.findByText('Skip this step'));
const countRequests = () => marketplace.state.potentials.length;

let before: number;

beforeEach(async () => {
  await openCamillesPhone();
  await Promise.all([store.dispatch(actions.universes.fetch()), store.dispatch(actions.config.fetch())]);
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: BASKET });
  before = countRequests();
  await openMainStack(store, { ChildcareRecurrentSummary: 'The request is made', ChildcareAllowance });
});
afterEach(closePhone);

it('warns whoever asks again, when the answer got lost on its way', async () => {
  const connect = marketplace.injectFault(CREATION, { drop: true });
  await skip();
  await screen.findByText(/network/i);
  connect();
  await skip();
  await fireEvent.press(await screen.findByText('Back'));
  expect(countRequests()).toBe(before + 1);

  await skip();
  await fireEvent.press(await screen.findByText('Yes, book'));
  await screen.findByText('The request is made');
  expect(countRequests()).toBe(before + 2);
});

it('asks again at once when the request never arrived', async () => {
  marketplace.mockResponse(CREATION, { status: 503, body: { errors: ['Try later'] }, times: 1 });
  await skip();
  await screen.findByText('Try later');
  await skip();
  await screen.findByText('The request is made');
  expect(countRequests()).toBe(before + 1);
});
