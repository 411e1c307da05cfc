import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { openChange } from '../../../../jest/openChange';
import { CAMILLE } from '../../../../jest/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '../../../../jest/phone';
import { Summary } from './Summary';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const findHaircut = () => {
  const haircut = marketplace.state.potentials.find(
    ({ customer, stage, wishes }) =>
      customer === 'cus_camille' && stage === 'Proposed' && wishes.universe === 'haircut',
  );
  if (!haircut) throw new Error('Camille wants no haircut');
  return haircut;
};

const addColour = () =>
  act(() =>
    store.dispatch(
      actions.basket.setBasketAttributeValue('basketContent', [
        { reference: 'woman', prestations: ['woman_cut', 'woman_shampoo', 'woman_color'] },
      ]),
    ),
  );

beforeEach(async () => {
  await openPhone();
  await store.dispatch(actions.users.signin(CAMILLE));
});
afterEach(closePhone);

it('changes a request that no pro has accepted yet at once', async () => {
  const { public_id: bookingId, wishes } = findHaircut();
  await openChange({ Summary }, { bookingId, bookingType: 'potential', mode: 'modifyPrestations' });
  await addColour();
  await press('Confirm');
  await screen.findByText('About the booking');
  expect(findHaircut().wishes.prestations).toEqual([['woman_cut', 'woman_shampoo', 'woman_color']]);
  expect(wishes.prestations).toEqual([['woman_cut', 'woman_shampoo']]);
});

it('asks first, then the pro, once a pro has accepted', async () => {
  const { public_id } = findHaircut();
  marketplace.state.events.proAccepts(public_id);
  const order = marketplace.state.orders.find(({ potential }) => potential === public_id);
  const bookingId = order?.public_id ?? '';
  const route = `POST /customer/orders/${bookingId}/change_requests`;
  await openChange({ Summary }, { bookingId, bookingType: 'order', mode: 'modifyPrestations' });
  await addColour();
  await press('Confirm');
  expect(screen.getByText(/must be validated by /)).toBeVisible();
  expect(screen.getByText(/New price: €/)).toBeVisible();
  await press('Cancel');
  expect(requestsOf(route)).toEqual([]);

  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  await press('Confirm');
  await fireEvent.press(within(screen.getByLabelText('Modify appointment')).getByText('Confirm'));
  await screen.findByText('Messages of the pro');
  expect(order?.change?.wishes.prestations).toEqual([['woman_cut', 'woman_shampoo', 'woman_color']]);
});
