/*
 * Dispatches the basket thunks on a test phone with mocked marketplace responses, and checks the
 * resulting store state, and for a validation also the request body. One group creates and
 * validates a new booking, the other loads one session of a recurring order into the basket. The
 * race tests start a thunk without awaiting it, do something else in the meantime, and then check
 * which of the two determines the basket.
 */
import { waitFor } from '@testing-library/react-native';
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { formateDateForAPI } from '@tolvik/common/dates/formatDate';
import { registerErrorNotifier } from '@tolvik/common/errorNotifier';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { actions } from '@/data/store/actions';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';

const cleaning = createUniverse('cleaning', {});

/**
 * Shared by the tests, because the notifier is registered once when the module loads. Its calls
 * are cleared before each test, otherwise `toHaveBeenCalledTimes(1)` would also count errors from
 * earlier tests.
 */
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
    // Returns a rejected promise instead of throwing, so a plain `try` around the call would miss
    // it.
    const trackingCallback = jest.fn(() => Promise.reject(new Error('No tracking')));
    await store.dispatch(actions.basket.createPotential(store.getState(), trackingCallback));

    expect(trackingCallback).toHaveBeenCalledWith(haircutPotential);
    expect(notify).toHaveBeenCalledTimes(1);
    expect(getBasket().potentialCreation.result).toMatchObject({ public_id: 'potential_haircut' });
    // The zip code is dispatched after the tracking call, so this also shows that the failure did
    // not stop the later steps.
    expect(store.getState().users.current.last_potential_zip_code).toBe('75003');
  });

  it('is validated with the contents of the basket', async () => {
    const warnings = [{ code: 'duplicate', title: 'Again?', description: '' }];
    const body = { skip_preauthorization: true, warnings };
    marketplace.mockResponse('POST /customer/potentials/validate', { body });
    store.dispatch(actions.basket.setBasketAttributeValue('comments', 'Ring twice'));
    await store.dispatch(actions.basket.validatePotential(store.getState()));

    expect(marketplace.requests[0]?.body).toMatchObject({
      potential: { universe: 'haircut', comments: 'Ring twice', booking_for_self: true },
    });
    expect(getBasket().potentialValidation).toMatchObject({
      success: true,
      skipPreauthorization: true,
      warnings,
    });
  });

  it('is not approved by a response that arrives after a newer validation', async () => {
    const route = 'POST /customer/potentials/validate';
    const validate = () => store.dispatch(actions.basket.validatePotential(store.getState()));
    marketplace.mockResponse(route, { body: { skip_preauthorization: true } });
    marketplace.mockResponse(route, { body: { skip_preauthorization: false }, times: 1 });
    const respond = marketplace.holdResponse(route);
    const early = validate();
    // The first request must be out before the second starts, otherwise the held response could
    // belong to the newer validation.
    await waitFor(() => expect(marketplace.requests).toHaveLength(1));
    await validate();
    respond();
    await early;
    // The early validation answers `false` and the newer one `true`. If the late response were
    // still dispatched, it would overwrite `true`.
    expect(getBasket().potentialValidation).toMatchObject({ onGoing: false, skipPreauthorization: true });
  });
});

describe('the change of one session', () => {
  // Differs from `cleaningOrder` in id and appointment, so the assertions can tell the fetched
  // session from the booking that was passed in.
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
    // Not awaited: the thunk dispatches its start synchronously and then waits for the session, so
    // the reset falls within the request.
    const opening = store.dispatch(actions.basket.initializeModification(modification));
    store.dispatch(actions.basket.reset('massage'));
    expect(await opening).toBe('abandoned');
    expect(getBasket()).toMatchObject({ universe: 'massage', mode: 'creation' });
  });

  it('is replaced by the change of another session', async () => {
    const next = { ...session, public_id: 'order_next' };
    marketplace.mockResponse('GET /customer/orders/order_next', { body: { data: next } });
    // Both calls are modifications, so the mode cannot tell them apart. The first one notices that
    // `bookingToModify` is no longer the object it saw at its start.
    const late = store.dispatch(actions.basket.initializeModification(modification));
    await store.dispatch(
      actions.basket.initializeModification({ ...modification, recurrenceOrderPublicId: 'order_next' }),
    );
    expect(await late).toBe('abandoned');
    expect(getBasket().bookingToModify.current?.public_id).toBe('order_next');
  });
});
