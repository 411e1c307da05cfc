import { waitFor } from '@testing-library/react-native';
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking } from '@tolvik/common/bookings/types';
import { formateDateForAPI } from '@tolvik/common/dates/formatDate';
import { registerErrorNotifier } from '@tolvik/common/errorNotifier';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { actions } from '@/data/store/actions';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';

const pricing = { hasMembership: false, config: undefined };
const haircut = createUniverse('haircut', {});
const cleaning = createUniverse('cleaning', {});

const notify = jest.fn();
registerErrorNotifier({ notify, setUser: () => {} });

beforeEach(async () => {
  notify.mockClear();
  await openPhone();
});
afterEach(closePhone);

const getBasket = () => store.getState().basket;

describe('a new booking', () => {
  it('is created even if the tracking fails', async () => {
    marketplace.mockResponse('POST /customer/potentials', { body: haircutPotential });
    const trackingCallback = jest.fn(() => Promise.reject(new Error('No tracking')));
    await store.dispatch(actions.basket.createPotential(store.getState(), trackingCallback));

    expect(trackingCallback).toHaveBeenCalledWith(haircutPotential);
    expect(notify).toHaveBeenCalledTimes(1);
    expect(getBasket().potentialCreation.result).toMatchObject({ public_id: 'potential_haircut' });
    expect(store.getState().users.current.last_potential_zip_code).toBe('75003');
  });

  it('is validated with the contents of the basket', async () => {
    const warnings = [{ code: 'duplicate', title: 'Again?', description: '' }];
    const body = { skip_preauthorization: true, stripe_client_secret: 'seti', warnings };
    marketplace.mockResponse('POST /customer/potentials/validate', { body });
    store.dispatch(actions.basket.setBasketAttributeValue('comments', 'Ring twice'));
    await store.dispatch(actions.basket.validatePotential(store.getState()));

    expect(marketplace.requests[0]?.body).toMatchObject({
      potential: { universe: 'haircut', comments: 'Ring twice', booking_for_self: true },
    });
    expect(getBasket().potentialValidation).toMatchObject({
      success: true,
      skipPreauthorization: true,
      stripeClientSecret: 'seti',
      warnings,
    });
  });

  it('is not approved by a response that arrives after a newer validation', async () => {
    const route = 'POST /customer/potentials/validate';
    const validate = () => store.dispatch(actions.basket.validatePotential(store.getState()));
    marketplace.mockResponse(route, { body: { stripe_client_secret: 'late' } });
    marketplace.mockResponse(route, { body: { stripe_client_secret: 'early' }, times: 1 });
    const respond = marketplace.holdResponse(route);
    const early = validate();
    await waitFor(() => expect(marketplace.requests).toHaveLength(1));
    await validate();
    respond();
    await early;
    expect(getBasket().potentialValidation).toMatchObject({ onGoing: false, stripeClientSecret: 'late' });
  });
});

const mockBooking = (booking: Booking, times?: number) =>
  marketplace.mockResponse(`GET /customer/${booking.type}s/${booking.public_id}`, {
    body: { data: booking },
    times,
  });

describe('a changed booking', () => {
  beforeEach(() => {
    mockBooking(haircutPotential);
    mockBooking(cleaningOrder);
  });

  it('is updated if no pro has accepted it yet', async () => {
    marketplace.mockResponse('PUT /customer/potentials/potential_haircut', {
      body: { data: haircutPotential },
    });
    store.dispatch(actions.basket.initializePrestationsModification(haircutPotential, haircut));
    const trackingCallback = jest.fn(() => {
      throw new Error('No tracking');
    });
    await store.dispatch(actions.basket.updatePotential({ ...pricing, trackingCallback }));
    expect(getBasket().potentialUpdate).toMatchObject({ result: { public_id: 'potential_haircut' } });
  });

  it('creates a change request for the pro who has accepted it', async () => {
    const body = { data: { order: cleaningOrder } };
    marketplace.mockResponse('POST /customer/orders/order_cleaning/change_requests', { body });
    await store.dispatch(
      actions.basket.initializeModification({ booking: cleaningOrder, universe: cleaning }),
    );
    await store.dispatch(actions.basket.createOrderChangeRequest(pricing));
    expect(marketplace.requests.at(-1)?.body).toMatchObject({ potential: { update_recurrence: true } });
    expect(getBasket().orderChangeRequest).toMatchObject({ result: { public_id: 'order_cleaning' } });
  });

  it('shows the error of a rejected change, even if another device has changed the booking', async () => {
    mockBooking({ ...haircutPotential, appointment: '2027-03-12 09:00:00' });
    mockBooking(haircutPotential, 1);
    marketplace.mockResponse('PUT /customer/potentials/potential_haircut', {
      status: 422,
      body: { errors: ['Too late'] },
    });
    store.dispatch(actions.basket.initializePrestationsModification(haircutPotential, haircut));
    await store.dispatch(actions.basket.updatePotential(pricing));
    expect(getBasket().potentialUpdate.errors).toEqual(['Too late']);
    store.dispatch(actions.basket.clearModificationErrors());
    expect(getBasket().potentialUpdate.errors).toBeUndefined();
  });
});

it('ignores the response if the customer is changing another booking by then', async () => {
  const body = { data: haircutPotential };
  mockBooking(haircutPotential);
  marketplace.mockResponse('PUT /customer/potentials/potential_haircut', { body });
  store.dispatch(actions.basket.initializeAppointmentModification(haircutPotential, haircut));
  const update = store.dispatch(actions.basket.updatePotential(pricing));
  store.dispatch(actions.basket.reset());
  store.dispatch(
    actions.basket.initializeAppointmentModification({ ...haircutPotential, public_id: 'other' }, haircut),
  );
  await update;
  expect(getBasket().potentialUpdate).toEqual({ onGoing: false, result: null });
});

describe('the change of one session', () => {
  const session = { ...cleaningOrder, public_id: 'order_last', appointment: '2026-07-27 09:00:00' };
  const modification = {
    booking: cleaningOrder,
    universe: cleaning,
    recurrenceOrderPublicId: 'order_last',
    shouldUpdateAllOccurrences: false,
  };

  beforeEach(() => {
    marketplace.mockResponse('GET /customer/orders/order_last', { body: { data: session } });
  });

  it('fills the basket with that session', async () => {
    expect(await store.dispatch(actions.basket.initializeModification(modification))).toBe('ready');
    expect(getBasket()).toMatchObject({
      mode: 'modification',
      bookingToModify: { current: { public_id: 'order_last' } },
    });
    expect(formateDateForAPI(getBasket().appointmentDate ?? '')).toBe('2026-07-27 09:00:00');
  });

  it('does not replace a basket that was started during the request', async () => {
    const opening = store.dispatch(actions.basket.initializeModification(modification));
    store.dispatch(actions.basket.reset('massage'));
    expect(await opening).toBe('abandoned');
    expect(getBasket()).toMatchObject({ universe: 'massage', mode: 'creation' });
  });

  it('is replaced by the change of another session', async () => {
    const next = { ...session, public_id: 'order_next' };
    marketplace.mockResponse('GET /customer/orders/order_next', { body: { data: next } });
    const late = store.dispatch(actions.basket.initializeModification(modification));
    await store.dispatch(
      actions.basket.initializeModification({ ...modification, recurrenceOrderPublicId: 'order_next' }),
    );
    expect(await late).toBe('abandoned');
    expect(getBasket().bookingToModify.current.public_id).toBe('order_next');
  });
});
