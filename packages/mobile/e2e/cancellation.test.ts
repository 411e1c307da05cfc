/*
 * Tests how customers cancel a booking, what they can do instead, and how they answer a
 * counter-proposal. openBooking finds a booking of the given universe in the sandbox, opens the
 * app on it, and returns the page, the actions and the booking's ids, with helpers that read the
 * sandbox. The tests act on the page, wait for a text or route, and often compare getChanges or
 * getOrders with what should have reached the server. Mocks, faults and held responses are
 * registered before the press that sends the request, because afterwards would be too late.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { findOrder } from '@tolvik/sandbox/bookings/find';
import { addTime } from '@tolvik/sandbox/clock';
import { findBooking } from '@tolvik/sandbox/findBooking';
import type { Sandbox } from '@tolvik/sandbox/server';
import type { Locator } from 'playwright-core';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const openBooking = async (
  universe: UniverseReference,
  events: string[] = [],
  prepare?: (sandbox: Sandbox, bookingId: string) => void,
) => {
  // The ids are still empty here. openApp receives this same object as params, and prepare fills
  // it in place, so assigning a new object there would leave the params empty. The spread below
  // copies the values after openApp has finished, when they are filled in.
  const booking = { screen: 'BookingInfos', bookingId: '', bookingType: '' };
  const app = await openApp({
    // The fee depends on the hours until the session, and a change to daylight saving time would alter them.
    language: 'en',
    customer: FRENCH_CUSTOMER,
    route: 'BookingShow',
    params: booking,
    // The caller's own prepare runs after findBooking, because it needs the id of the booking that
    // was found.
    prepare: (sandbox) => {
      Object.assign(booking, findBooking(sandbox, universe, events));
      prepare?.(sandbox, booking.bookingId);
    },
  });
  const { page, sandbox } = app;
  const actions = createActions(page);
  return {
    ...app,
    ...actions,
    ...booking,
    // Without a comment the field stays untouched, which lets a test stop at an incomplete form.
    giveReason: async (reason: string, comment?: string) => {
      await page.getByLabel('Reason for cancelling').selectOption({ label: reason });
      if (comment) await page.getByLabel(/^Please specify the reason/).fill(comment);
    },
    /** The requests that change a booking, as ["METHOD path", body]. */
    getChanges: () =>
      sandbox.requests
        .filter(({ method, path }) => method !== 'GET' && /orders|potentials|counter_proposals/.test(path))
        .map(({ method, path, body }) => [`${method} ${path}`, body]),
    /** The ids of the upcoming sessions, in chronological order. */
    getOrders: () =>
      sandbox.state.orders
        .filter(
          ({ stage, customer, details }) =>
            stage === 'Accepted' && customer === 'cus_camille' && details.universe === universe,
        )
        .map(({ public_id }) => public_id),
  };
};

/** Some customers have sessions planned for two years. */
const planSessions = ({ state }: Sandbox, bookingId: string, count: number) => {
  // The copies differ from this order only in public_id and appointment. They keep its stage,
  // customer and universe, so getOrders includes them whenever it includes the original.
  const next = findOrder(state, bookingId);
  // Weeks 0 to 7 are skipped. A count of 104 adds weeks 8 to 103, which is 96 orders, the first 56
  // days after the original and the last 721 days after it. A count of 8 or less adds nothing.
  for (let week = 8; week < count; week++) {
    const appointment = addTime(next.details.appointment ?? '', { days: 7 * week });
    state.orders.push({ ...next, public_id: `week_${week}`, details: { ...next.details, appointment } });
  }
};

describe('a cancellation', () => {
  it('of a request is sent once on a double click, and shows the cancelled booking', async () => {
    const app = await openBooking('haircut');
    await app.press('Cancel my session');
    await app.giveReason('This booking is a duplicate', 'Booked by my husband');
    // Holds back the reloaded booking, so that the page has to get by without it until respond()
    // is called. In that interval the button to cancel must already be gone.
    const respond = app.sandbox.holdResponse('GET /customer/potentials/:id');
    await app.page.getByRole('button', { name: 'Cancel my booking' }).dblclick();
    await app.waitForDialogToClose();
    const again = app.page.getByRole('button', { name: 'Cancel my session' });
    // count() reads the page at once, without waiting. It therefore has to come after the dialog
    // has closed and before respond(), or it would not test the interval in between.
    assert.equal(await again.count(), 0, 'A cancelled booking can be cancelled again');
    respond();
    await app.page.getByText('Session cancelled').waitFor();
    // The double click must leave exactly one DELETE in this list.
    assert.deepEqual(app.getChanges(), [
      [
        `DELETE /customer/potentials/${app.bookingId}/cancel`,
        { reason: 'duplicate', reason_detail: 'Booked by my husband' },
      ],
    ]);
    await app.press('Back');
    await waitForRoute(app.page, 'Home');
    assert.deepEqual(app.errors, []);
  });

  it('of an order shows the fee in advance, unless the pro asked for the cancellation', async () => {
    const app = await openBooking('haircut', ['proAccepts', 'sessionIsNear']);
    // A locator searches the page anew at each use, so this one can be defined before the dialog
    // opens and then serve to see the fee appear, disappear and come back. The \d leaves room for
    // the seconds that the test itself takes.
    const fee = app.page.getByText(/in 04:5\d, we will apply a cancellation fee of €10.00/);
    await app.press('Cancel my session');
    await fee.waitFor();
    await app.giveReason('My pro asked me to cancel');
    await fee.waitFor({ state: 'detached' });
    await app.giveReason('Other', 'I am ill');
    await fee.waitFor();
    // The text announces the next fee, not the current one. After this hour it names €20.00, yet
    // cancelling at that point costs the €10.00 that was announced before, as the check after the
    // cancellation shows.
    await app.page.clock.fastForward('01:00:00');
    await app.page.getByText(/in 03:5\d, we will apply a cancellation fee of €20.00/).waitFor();
    await app.page.clock.fastForward('00:00:01');
    await app.press('Cancel my booking');
    await app.page.getByText('Session cancelled').waitFor();
    await app.page.getByText(/€10.00/).waitFor();
    assert.deepEqual(app.getChanges(), [
      [`DELETE /customer/orders/${app.bookingId}/cancel`, { reason: 'other', reason_detail: 'I am ill' }],
    ]);
  });

  it('of a regular cleaning applies to one session or to all', async () => {
    const app = await openBooking('cleaning');
    // A copy of the ids from before the cancellation, from which the expected remainder is
    // computed later.
    const sessions = app.getOrders();
    await app.press('Cancel one or all my sessions');
    await app.choose('Only one session');
    // nth counts from 0, so this is the third session. The radio buttons must be in the same order
    // as getOrders, because the checks below use sessions[2] and leave out index 2.
    const session = app.page.getByRole('radio', { name: / at 09:00/ }).nth(2);
    // Read before the cancellation, as the alert that is checked afterwards must name this very
    // date.
    const date = await session.textContent();
    await session.click();
    await app.giveReason('Other', 'On holiday');
    await app.press('Cancel my booking');
    await app.waitForDialogToClose();
    await app.page.getByRole('alert').getByText(`Cleaning, ${date}`).waitFor();
    // The marketplace also plans new sessions, after those that are left.
    assert.deepEqual(
      app.getOrders().slice(0, sessions.length - 1),
      sessions.filter((_, index) => index !== 2),
    );

    await app.press('Cancel one or all my sessions');
    await app.choose('All my appointments');
    await app.giveReason("I'm not happy with the pro");
    await app.press("I'd rather cancel");
    await app.page.getByRole('heading', { name: 'Session cancelled' }).waitFor();
    // A single request for app.bookingId with all_potential_orders set to true is enough to empty
    // the list, whereas the first one, with false, removed just its own session.
    assert.deepEqual(app.getOrders(), []);
    assert.deepEqual(app.getChanges(), [
      [
        `DELETE /customer/orders/${sessions[2]}/cancel`,
        { reason: 'other', reason_detail: 'On holiday', all_potential_orders: false },
      ],
      [
        `DELETE /customer/orders/${app.bookingId}/cancel`,
        { reason: 'wants_other_pro', all_potential_orders: true },
      ],
    ]);
  });

  it('or a change of one of many sessions shows the next step after each choice', async () => {
    const { page, press, choose, giveReason, waitForDialogToClose } = await openBooking(
      'cleaning',
      [],
      (sandbox, id) => planSessions(sandbox, id, 104),
    );
    // Shared by the dialogs for cancelling and for editing, which both ask for the session in the
    // same way.
    const chooseSession = async () => {
      await choose('Only one session');
      await page
        .getByRole('radio', { name: / at 09:00/ })
        .nth(1)
        .click();
    };
    // Polls in the browser until the lower edge of the element is inside the window. In a window
    // 600 pixels high, an element that ends at 640 keeps this waiting until the dialog has
    // scrolled by at least 40. The element travels as a handle because the function runs in the
    // page, where locators don't exist.
    const waitUntilInSight = async (step: Locator) =>
      page.waitForFunction(
        (element) => element && element.getBoundingClientRect().bottom <= innerHeight,
        await step.elementHandle(),
      );
    await press('Cancel one or all my sessions');
    await chooseSession();
    await waitUntilInSight(page.getByLabel('Reason for cancelling'));
    await giveReason('Other');
    await waitUntilInSight(page.getByRole('button', { name: 'Cancel my booking' }));
    // Leaves the form without sending anything, so that the same sessions are still there for the
    // second dialog.
    await page.keyboard.press('Escape');
    await waitForDialogToClose();

    await press('Edit one or all my sessions');
    await chooseSession();
    await waitUntilInSight(page.getByRole('button', { name: 'Next' }));
  });

  it('shows the top of the cancelled booking even if the response is lost', async () => {
    const app = await openBooking('haircut');
    // The app gets no answer to its request, so it can't learn from the response that the
    // cancellation went through. The cancelled booking must appear all the same.
    app.sandbox.injectFault('DELETE /customer/potentials/:id/cancel', { drop: true });
    await app.press('Cancel my session');
    await app.giveReason('I do not understand how this works');
    await app.press("I'd rather cancel");
    await app.page.getByText('Session cancelled').waitFor();
    await app.waitForDialogToClose();
    // The position is relative to the window, so a title scrolled out at the top has a negative y.
    // An invisible title gives null, which fails the assertion too.
    const title = await app.page.getByText('Session cancelled').boundingBox();
    assert.ok(title && title.y > 0, `The title is at ${title?.y}`);
  });

  it('that fails scrolls up to the reason', async () => {
    const app = await openBooking('cleaning');
    // On such a small screen the form is much more likely to need scrolling, which is what this
    // test is about.
    await app.page.setViewportSize({ width: 320, height: 568 });
    app.sandbox.mockResponse('DELETE /customer/orders/:id/cancel', {
      status: 503,
      body: { errors: ['Fatou is at your door'] },
    });
    await app.press('Cancel one or all my sessions');
    await app.choose('Only one session');
    await app.page
      .getByRole('radio', { name: / at 09:00/ })
      .first()
      .click();
    await app.giveReason('Other', 'I am out');
    await app.press('Cancel my booking');
    const alert = app.page.getByText('Fatou is at your door');
    await alert.waitFor();
    // A missing element counts as 0, which is not above 0, so the wait goes on until the message
    // is really below the top edge of the window.
    await app.page.waitForFunction(
      (top) => (top?.getBoundingClientRect().top ?? 0) > 0,
      await alert.elementHandle(),
    );
  });

  it('that fails after the customer has left the booking is reported on the next screen', async () => {
    const app = await openBooking('haircut');
    const route = 'DELETE /customer/potentials/:id/cancel';
    app.sandbox.mockResponse(route, { status: 422, body: { errors: ['Too late'] } });
    // The mock decides what the answer is and the hold decides when it arrives. Both concern the
    // same route.
    const release = app.sandbox.holdResponse(route);
    await app.press('Cancel my session');
    await app.giveReason('Other', 'Sold my hair');
    await app.press('Cancel my booking');
    await app.press('Close the dialogue box');
    await app.press('Back');
    await waitForRoute(app.page, 'Home');
    // Released only once Home is showing, so that the error arrives when the dialog and the
    // booking that caused it have gone.
    release();
    await app.page.getByRole('alert').getByText('Error whilst cancelling your booking').waitFor();
    await app.page.getByText('Too late').waitFor();
  });

  it('that succeeds at the second attempt does not show the old error', async () => {
    const app = await openBooking('haircut');
    const route = 'DELETE /customer/potentials/:id/cancel';
    const error = app.page.getByText('Error whilst cancelling your booking');
    // Limited to one use: the first attempt gets the 422, and the second reaches the sandbox's own
    // handling and succeeds.
    app.sandbox.mockResponse(route, { status: 422, body: { errors: ['Try again'] }, times: 1 });
    const release = app.sandbox.holdResponse(route);
    await app.press('Cancel my session');
    await app.giveReason('Other', 'Sold my hair');
    await app.press('Cancel my booking');
    await app.press('Close the dialogue box');
    release();
    await error.waitFor();
    await app.press('Cancel my session');
    // No reason is chosen again, so the form must have kept the one from the failed attempt.
    await app.press('Cancel my booking');
    await app.page.getByText('Session cancelled').waitFor();
    await app.waitForDialogToClose();
    assert.equal(await error.count(), 0);
  });

  it('does not affect another booking that a push notification opens meanwhile', async () => {
    const app = await openBooking('haircut');
    const { page, sandbox } = app;
    const release = sandbox.holdResponse('DELETE /customer/potentials/:id/cancel');
    await app.press('Cancel my session');
    await app.giveReason('Other', 'Sold my hair');
    await app.press('Cancel my booking');

    const { bookingId } = findBooking(sandbox, 'cleaning');
    // The function is serialised and run in the page, where it can't see the variables of this
    // test. That is why the id is passed as an argument.
    await page.evaluate(
      (id) => window.standIns?.push.tap({ type: 'order', event: 'order_change_request_accepted', id }),
      bookingId,
    );
    // This label belongs to the cleaning, whereas the haircut says "Cancel my session". Seeing it
    // proves that the other booking is open before the held response is released.
    await page.getByRole('button', { name: 'Cancel one or all my sessions' }).waitFor();
    await app.waitForDialogToClose();
    release();
    await page.getByRole('alert').getByText('Session cancelled').waitFor();
    await page.getByRole('alert').getByText('Hairdressing').waitFor();
    await waitForRoute(page, 'BookingShow', { bookingId });
    await app.press('Cancel one or all my sessions');
    // Nothing chosen for the haircut may carry over to the cleaning's form.
    assert.equal(await page.getByRole('radio', { checked: true }).count(), 0);
    assert.deepEqual(
      app.getChanges().map(([change]) => change),
      [`DELETE /customer/potentials/${app.bookingId}/cancel`],
    );
  });
});

describe('instead of cancelling, the customer', () => {
  it('changes the time of one session', async () => {
    const app = await openBooking('cleaning');
    await app.press('Cancel one or all my sessions');
    await app.choose('Only one session');
    await app.page
      .getByRole('radio', { name: / at 09:00/ })
      .nth(2)
      .click();
    await app.giveReason('I am no longer available');
    await app.press('Modify my booking');
    await waitForRoute(app.page, 'CleaningDuration');
    // Choosing to modify only fills the basket and opens the first step. Nothing is sent yet, so
    // getChanges stays empty, and the third session must be the one in the basket.
    const basket = await app.page.evaluate(() => window.app?.getBasket());
    assert.equal(basket?.bookingToModify.current?.public_id, app.getOrders()[2]);
    assert.equal(basket?.updateAllOccurrences, false);
    assert.deepEqual(app.getChanges(), []);
  });

  it('asks for another pro', async () => {
    const app = await openBooking('cleaning');
    await app.press('Cancel one or all my sessions');
    await app.choose('All my appointments');
    await app.giveReason("I'm not happy with the pro");
    await app.page.getByRole('button', { name: 'Continue with another pro' }).dblclick();
    await app.page.getByText('Request registered, now what?').waitFor();
    // The rest must be empty, or the double click has sent a second request.
    const [change, ...others] = app.getChanges();
    assert.match(String(change?.[0]), /^PUT .*find_new_pro$/);
    assert.deepEqual(change?.[1], { cancellation_reason: 'wants_other_pro', origin: 'order_cancellation' });
    assert.deepEqual(others, []);
  });

  it('keeps the pro, or asks for a woman', async () => {
    // Hands all cleaning orders to one pro and turns those that are Done into Cancelled, so that
    // no finished cleaning remains. Other stages stay as they are.
    const app = await openBooking('cleaning', [], ({ state }) => {
      for (const order of state.orders.filter(({ details }) => details.universe === 'cleaning'))
        Object.assign(order, {
          pro: 'pro_thomas',
          stage: order.stage === 'Done' ? 'Cancelled' : order.stage,
        });
    });
    await app.press('Cancel one or all my sessions');
    await app.choose('All my appointments');
    await app.giveReason("I'm not happy with the pro");
    await app.page.getByLabel('Please specify...').selectOption('pro_gender');
    await app.page.getByText(/Thomas, a vetted pro, is rated an average of 4.8\/5/).waitFor();
    await app.press('Continue with Thomas');
    await app.waitForDialogToClose();
    assert.deepEqual(app.getChanges(), []);
    // Keeping the pro closed the dialog without a request. On reopening, the test goes straight to
    // the other offer, so the earlier answers must still be filled in.
    await app.press('Cancel one or all my sessions');
    await app.press('Continue with a female pro');
    await app.page.getByText('Request registered, now what?').waitFor();
    assert.deepEqual(
      app.getChanges().map(([, body]) => body),
      [{ pro_gender: 'woman' }],
    );
  });

  it('writes to the pro', async () => {
    const app = await openBooking('haircut', ['proAccepts', 'sessionIsNear'], ({ state }, id) =>
      state.events.sessionIsNear(id, '1'),
    );
    await app.press('Cancel my session');
    await app.giveReason('I am no longer available');
    await app.page
      .getByRole('dialog')
      .getByRole('button', { name: /^Contact / })
      .click();
    // The app was already on BookingShow, so the name of the route proves nothing here. The screen
    // parameter is what shows that the messages have opened.
    await waitForRoute(app.page, 'BookingShow', { screen: 'BookingMessages', bookingId: app.bookingId });
    await app.waitForDialogToClose();
    assert.deepEqual(app.getChanges(), []);
  });
});

describe('a counter-proposal', () => {
  it('becomes an order when the customer accepts it', async () => {
    const app = await openBooking('haircut');
    await app.press('Accept a time slot');
    await app.page.getByText(/suggests a different day/).waitFor();
    await app.page.getByRole('radio').nth(1).click();
    // Names match on substrings by default, so without exact this would also fit "Accept a time
    // slot", and a locator with two matches refuses to click.
    await app.page.getByRole('button', { name: 'Accept', exact: true }).dblclick();
    await app.page.getByText(/You have accepted Karim's suggested time slot/).waitFor();
    assert.equal(app.getChanges().length, 1);
    assert.equal(app.getOrders().length, 1);
  });

  it('becomes an order even if the response is lost', async () => {
    const app = await openBooking('haircut');
    app.sandbox.injectFault('PUT /customer/counter_proposals/:id/accept', { drop: true });
    await app.press('Accept a time slot');
    await app.page.getByRole('radio').first().click();
    await app.press('Accept');
    await app.page.getByText('Confirmed session').waitFor();
    await app.waitForDialogToClose();
    assert.equal(app.getOrders().length, 1);
  });

  it('that has expired is said to be unavailable when the customer accepts it', async () => {
    const app = await openBooking('haircut');
    await app.press('Accept a time slot');
    await app.page.getByRole('radio').last().click();
    // The offer expires after it was chosen and before it is accepted, so the app is still showing
    // it when the customer presses the button.
    app.sandbox.state.events.offersExpire(app.bookingId);
    await app.press('Accept');
    const notice = app.page.getByRole('dialog', { name: "This proposal isn't available anymore" });
    await notice.getByText(/still searching for a hairdresser/).waitFor();
    await app.press('Got you');
    await notice.waitFor({ state: 'detached' });
    assert.equal(await app.page.getByRole('button', { name: 'Accept a time slot' }).count(), 0);
  });

  // Each event becomes a test of its own. "as const" keeps the two names as literal types, which
  // lets them index the sandbox's events.
  for (const event of ['offersExpire', 'proAccepts'] as const)
    it(`that is outdated after "${event}" can't be declined, and the error stays`, async () => {
      const app = await openBooking('haircut');
      await app.press('Turn down');
      await app.page.getByRole('radio').last().click();
      app.sandbox.state.events[event](app.bookingId);
      await app.press('Confirm');
      const error = app.page.getByText('This offer is no longer available');
      await error.waitFor();
      // The button disappears once the page knows that the offer is outdated. Counting the error
      // only after that checks that the update has not wiped it.
      await app.page.getByRole('button', { name: 'Turn down' }).waitFor({ state: 'detached' });
      assert.equal(await error.count(), 1);
    });

  it('can be declined to add other times', async () => {
    const app = await openBooking('haircut');
    await app.press('Turn down');
    await app.choose('Add availabilities to my booking');
    await app.page.getByRole('button', { name: 'Confirm', exact: true }).dblclick();
    await waitForRoute(app.page, 'AppointmentDay');
    assert.deepEqual(
      app.getChanges().map(([, body]) => body),
      [{ proposal: { option: 'add_disponibility', comment: null, counter_proposal_auto: true } }],
    );
  });

  it('can be declined together with the booking', async () => {
    const app = await openBooking('haircut', [], ({ state }, id) => {
      for (const potential of state.potentials)
        if (potential.public_id === id) potential.proChoices = [{ pro: 'pro_karim', choice: 'only' }];
    });
    await app.press('Turn down');
    await app.choose('Cancel my booking');
    await app.press('Confirm');
    await app.page.getByText('We have cancelled this hairdressing session. See you soon!').waitFor();
    await app.page.getByText('Session cancelled').waitFor();
    // The answer to the proposal cancels the booking by itself, through its option. A separate
    // DELETE would show up here as a second body.
    assert.deepEqual(
      app.getChanges().map(([, body]) => body),
      [{ proposal: { option: 'cancel', comment: null, counter_proposal_auto: true } }],
    );
  });
});
