/*
 * Changes the services of a haircut while the sandbox marketplace alters the same booking, loses
 * responses or returns errors. `openHaircut` loads the booking into the basket and returns
 * functions tied to its id and route, so the same tests can run for a request and for an order. A
 * test then edits the marketplace records directly to act as another phone or a pro, makes a
 * choice, and compares the outcome in the store with the number of change requests that were sent.
 */
import { waitFor } from '@testing-library/react-native';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { findPromotion } from '@tolvik/sandbox/records/promotions';
import { setAuthorizationToken } from '@/core/http/client';
import { getBooking } from '@/data/endpoints/getBooking';
import { universes } from '@/data/endpoints/universes';
import { actions } from '@/data/store/actions';
import { closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';

const COLOUR = ['woman_cut', 'woman_color'];
const BLOW_DRY = ['woman_cut', 'woman_blow_dry'];
/**
 * Far in the future, so that the moved appointment is not in the past when the tests run.
 */
const OTHER_TIME = '2099-03-12 20:00:00';

const pricing = { hasMembership: false, config: undefined };

/** Starts to change the services of a haircut. */
const openHaircut = async (events: string[]) => {
  // Without events the booking is still a potential. After `proAccepts` it is an order, which has
  // other routes, another thunk and another place in the store for the outcome.
  const { bookingId: id, bookingType: type } = findBooking(marketplace, 'haircut', events);
  const booking = bookingMapper((await getBooking(type, id)).data);
  const universe = await universes.getAtDate({ reference: 'haircut', date: localDateTime() });
  // From here on the basket holds the booking as it was loaded. What a test changes in the
  // marketplace afterwards is unknown to the phone until the thunk reads the booking again.
  store.dispatch(actions.basket.initializePrestationsModification(booking, universe));

  const isOrder = type === 'order';
  const readRoute = `GET /customer/${type}s/${id}`;
  const changeRoute = isOrder
    ? `POST /customer/orders/${id}/change_requests`
    : `PUT /customer/potentials/${id}`;
  const request = (prestations: string[]) => {
    const content = [{ reference: 'woman', prestations }];
    store.dispatch(actions.basket.setBasketAttributeValue('basketContent', content));
    const { createOrderChangeRequest, updatePotential } = actions.basket;
    return store.dispatch(isOrder ? createOrderChangeRequest(pricing) : updatePotential(pricing));
  };
  // A failed attempt doesn't reject, it leaves its errors in the store. That is why the outcome is
  // read there after the attempt has ended.
  const getOutcome = () => {
    const { orderChangeRequest, potentialUpdate } = store.getState().basket;
    return isOrder ? orderChangeRequest : potentialUpdate;
  };
  return {
    id,
    changeRoute,
    countRequests: () => requestsOf(changeRoute).length,
    choose: async (prestations: string[]) => {
      await request(prestations);
      return getOutcome();
    },
    /** The marketplace applies the change, but the phone is offline until the attempt has failed. */
    chooseAndGoOffline: async (prestations: string[]) => {
      const { promise, resolve } = Promise.withResolvers<void>();
      // Holds the response until `resolve` is called and then drops it, which leaves time to block
      // the reads as well.
      const faults = [marketplace.injectFault(changeRoute, { until: promise, drop: true })];
      const attempt = request(prestations);
      await waitFor(() => expect(requestsOf(changeRoute)).toHaveLength(1));
      // Added after the change request has arrived, because the thunk reads the booking before it
      // sends a change. An earlier fault would have stopped the attempt too soon. With the reads
      // blocked, the phone cannot find out that its change was applied.
      faults.push(marketplace.injectFault(readRoute, { drop: true }));
      resolve();
      await attempt;
      // The phone is online again, so the next attempt can read and send normally.
      for (const remove of faults) remove();
      return getOutcome();
    },
  };
};

/**
 * Returns the record itself, so writing to it changes the marketplace. Looks in both lists,
 * because the id may belong to an order or a potential.
 */
const findRecord = (id: string) => {
  const { orders, potentials } = marketplace.state;
  const record = [...orders, ...potentials].find(({ public_id }) => public_id === id);
  if (!record) throw new Error(`The marketplace has no ${id}`);
  return record;
};
const move = (id: string) => {
  findRecord(id).details.appointment = OTHER_TIME;
};
const addPromotion = (id: string) => {
  findRecord(id).details.promotion = findPromotion('WELCOME10')?.reduction;
};

beforeEach(openCamillesPhone);
afterEach(closePhone);

// Each row has the events before the booking is opened and the change that happens afterwards. In
// the last row the details stay the same, and the open change request alone makes the version
// differ. This phone has sent nothing, so there is no earlier request that could explain it, and
// the result is `outdated`.
it.each<[string, string[], (id: string) => unknown]>([
  ['a request was moved on another phone', [], move],
  ['a pro has accepted the request', [], (id) => marketplace.state.events.proAccepts(id)],
  ['a session was moved on another phone', ['proAccepts'], move],
  ['customer service has added a promotion', ['proAccepts'], addPromotion],
  ['the pro has cancelled the session', ['proAccepts'], (id) => marketplace.state.events.proCancels(id)],
  [
    'the pro has to answer a change from another phone',
    ['proAccepts'],
    (id) => Object.assign(findRecord(id), { change: { details: findRecord(id).details, isForAll: false } }),
  ],
])('sends no outdated change if %s', async (_, events, changeElsewhere) => {
  const { id, choose, countRequests } = await openHaircut(events);
  changeElsewhere(id);
  // Read after the change elsewhere, so the assertion shows that the store receives the current
  // booking and not the loaded one.
  const { appointment } = findRecord(id).details;
  expect(await choose(COLOUR)).toMatchObject({ isOutdated: true, result: { public_id: id, appointment } });
  expect(countRequests()).toBe(0);
});

// None of these events may count as a different version. The reversed services, for example, must
// give the same contents as before.
it.each<[string, string[], (id: string) => unknown]>([
  ['a pro has offered other times', [], (id) => marketplace.state.events.proOffersOtherTimes(id)],
  [
    'the marketplace lists the services in another order',
    [],
    (id) => findRecord(id).details.prestations[0]?.reverse(),
  ],
  ['the pro has written', ['proAccepts'], (id) => marketplace.state.events.proWrites(id)],
])('sends the change although %s', async (_, events, happen) => {
  const { id, choose, countRequests } = await openHaircut(events);
  happen(id);
  expect(await choose(COLOUR)).toMatchObject({ isOutdated: false, result: { public_id: id } });
  expect(countRequests()).toBe(1);
});

describe.each([
  ['a request', []],
  ['an order', ['proAccepts']],
])('after a change of %s whose response was lost', (_, events) => {
  // The marketplace has applied the first attempt, so the second finds its own wanted contents
  // there and succeeds without sending. The one counted request is the one whose response was
  // lost.
  it('counts a second attempt with the same choices as made', async () => {
    const { id, choose, chooseAndGoOffline, countRequests } = await openHaircut(events);
    expect((await chooseAndGoOffline(COLOUR)).errors).toHaveLength(1);
    expect(await choose(COLOUR)).toMatchObject({ isOutdated: false, result: { public_id: id } });
    expect(countRequests()).toBe(1);
  });

  it('lets the marketplace decide about other choices, even if their first request fails too', async () => {
    const { id, choose, changeRoute, chooseAndGoOffline } = await openHaircut(events);
    await chooseAndGoOffline(COLOUR);
    // Fails once, so the last attempt gets the answer of the marketplace itself. For a request,
    // the booking then has the contents of the first attempt, which is a change of this phone, so
    // sending other choices is still allowed.
    marketplace.mockResponse(changeRoute, { status: 503, body: { errors: ['Busy'] }, times: 1 });
    expect((await choose(BLOW_DRY)).errors).toEqual(['Busy']);
    const { result, errors } = await choose(BLOW_DRY);
    // An order that already has an open change request refuses another one, while a request simply
    // takes the new services.
    if (events.length > 0) expect(errors).toEqual(['This appointment can no longer be changed']);
    else expect(result).toMatchObject({ public_id: id, prestations: [BLOW_DRY] });
  });
});

it('shows the error of a change that was not made, even if another phone changes the booking meanwhile', async () => {
  const { id, choose, changeRoute, countRequests } = await openHaircut([]);
  marketplace.mockResponse(changeRoute, { status: 503, body: { errors: ['Busy'] } });
  const respond = marketplace.holdResponse(changeRoute);
  const attempt = choose(COLOUR);
  await waitFor(() => expect(countRequests()).toBe(1));
  // The request is already out at this point, so the check before sending has passed. The booking
  // now differs from the loaded one, but the customer must still see `Busy` instead of an outdated
  // booking.
  move(id);
  respond();
  expect(await attempt).toMatchObject({ errors: ['Busy'], result: null });
});

it('sends nothing for the next customer if this one signs out meanwhile', async () => {
  const { id, choose, countRequests } = await openHaircut([]);
  const respond = marketplace.holdResponse(`GET /customer/potentials/${id}`);
  const attempt = choose(COLOUR);
  // Falls between reading the booking and sending the change. A change sent now would go out with
  // the token of the next customer.
  setAuthorizationToken('the token of the next customer');
  respond();
  await attempt;
  expect(countRequests()).toBe(0);
});
