import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import { useState } from 'react';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { CAMILLE } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, requestsOf, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { PromoCodeModal } from '../PromoCodeModal/PromoCodeModal';
import { PromoCode } from './PromoCode';

const CHECK = 'POST /promotions/check';

const STEP = { key: 'step', name: 'Prestations' };

/**
 * Renders only the current screen: the step unmounts while the modal is open. Not a navigator of React Navigation, which
 * warns about functions in the params.
 */
function Screens() {
  const [route, setRoute] = useState<typeof STEP & { params?: object }>(STEP);
  const navigation = {
    navigate: (name: string, params: object) => setRoute({ key: 'modal', name, params }),
    goBack: () => setRoute(STEP),
    isFocused: () => true,
    addListener: () => () => {},
  };
  return (
    <NavigationContext value={navigation as never}>
      <NavigationRouteContext value={route}>
        {route.name === 'PromoCodeModal' ? <PromoCodeModal /> : <PromoCode hasGift={false} />}
      </NavigationRouteContext>
    </NavigationContext>
  );
}

beforeEach(async () => {
  await openPhone();
  await store.dispatch(actions.universes.fetch());
  await store.dispatch(actions.config.fetch());
  const basketContent = [{ reference: 'massage_woman', prestations: ['relaxing_massage_60'] }];
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload: { universe: 'massage', zone: 1, basketContent } });
});
afterEach(closePhone);

const getPromotion = () => store.getState().basket.promotion;
const getTotals = () =>
  marketplace.requests
    .filter(({ path }) => path === '/promotions/check')
    .map(({ body }) => (body as { total_price: number }).total_price);

const openStep = () => render(<Screens />, withProviders(store));

const enter = async (code: string) => {
  await fireEvent.press(await screen.findByRole('button', { name: 'Add a discount code' }));
  await fireEvent.changeText(screen.getByLabelText('Promo code'), code);
  await fireEvent.press(screen.getByRole('button', { name: 'Add ' }));
};

it('keeps a valid code, and checks it again with the price before the discount', async () => {
  await openStep();
  await enter('WELCOME10');
  expect(await screen.findByText('Code WELCOME10 successfully applied 🎉')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Close ' }));
  expect(screen.queryByText(/successfully applied/)).toBeNull();
  expect(screen.queryByText('Add a discount code')).toBeNull();

  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  // Camille pays member prices.
  await waitFor(() => expect(getTotals()).toEqual([7500, 5650]));
});

it('asks whether the code is valid for the chosen cleaning', async () => {
  const payload = { universe: 'cleaning', cleaningPrestation: regularCleaning };
  store.dispatch({ type: 'BASKET_SET_ATTRIBUTE', payload });
  await openStep();
  await enter('WELCOME10');
  await waitFor(() => expect(getPromotion().success).toBe(true));
  const prestations = [regularCleaning.reference];
  expect(requestsOf(CHECK)[0]?.body).toMatchObject({ universe: 'cleaning', prestations });
});

it('shows why a code was refused until the customer closes the message', async () => {
  await openStep();
  await enter('SUMMER');
  expect(await screen.findByText('This code has expired')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Close ' }));
  expect(screen.queryByText('This code has expired')).toBeNull();
  expect(getPromotion()).toBe(INITIAL_BASKET.promotion);
});

it('shows that a check failed, although the component that sent it has unmounted', async () => {
  marketplace.injectFault(CHECK, { drop: true });
  await openStep();
  await enter('WELCOME10');
  expect(await screen.findByText(/^Network error/)).toBeOnTheScreen();
  expect(getPromotion()).toBe(INITIAL_BASKET.promotion);
});

describe('while a response is pending', () => {
  let respond: () => void;
  beforeEach(async () => {
    respond = marketplace.holdResponse(CHECK);
    await openStep();
    await enter('WELCOME10');
    await waitFor(() => expect(getTotals()).toHaveLength(1));
  });
  const receiveResponse = async () => {
    respond();
    await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  };

  it('keeps the result of a newer check', async () => {
    await enter('SPRING20');
    await waitFor(() => expect(getPromotion().code).toBe('SPRING20'));
    await receiveResponse();
    expect(getPromotion().code).toBe('SPRING20');
  });

  it('ignores the response after the basket was reset', async () => {
    await act(() => store.dispatch(actions.basket.reset()));
    await receiveResponse();
    expect(getPromotion()).toBe(INITIAL_BASKET.promotion);
    expect(screen.queryByLabelText(/^Loading/)).toBeNull();
  });
});
