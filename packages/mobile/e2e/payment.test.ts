/*
 * Checks that pressing the button to book leads to one booking, whatever happens in between:
 * double presses, slow or lost responses, bank confirmations, or leaving the screen. Tests start
 * from a filled recap, set up the marketplace or the bank's answer, press the button, and mostly
 * compare the number of bookings with that at the start. The page's clock is moved forward by
 * hand, so that long waits take little real time.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { MASSAGE_RECAP } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const openPayment = async (options: Parameters<typeof openApp>[0] = {}) => {
  // The later spread wins, so a test can replace the route and keep the rest of the recap's setup.
  const app = await openApp({ customer: FRENCH_CUSTOMER, ...MASSAGE_RECAP, ...options });
  const { page, sandbox } = app;
  const { potentials } = sandbox.state;
  // The marketplace may already contain bookings, so only the difference counts. The list is the
  // live one, which lets countBookings see later additions.
  const before = potentials.length;
  const button = page.getByRole('button', { name: /^Réserver/ });
  return {
    ...app,
    button,
    /** Sets the result of the bank's confirmation screen. */
    answerBank: (answer: { id?: string; error?: string; after?: number }) =>
      page.evaluate((given) => window.standIns?.payment.answer('handleNextAction', given), answer),
    countBookings: () => potentials.length - before,
    press: (name: string) => page.getByRole('button', { name }).first().click(),
    // Needs the list of saved cards on the screen. When that list can't be loaded, a test fills in
    // the card number directly.
    payWithNewCard: async () => {
      await page.getByRole('radio', { name: /Ajouter une carte/ }).click();
      await page.getByPlaceholder('1234 1234 1234 1234').fill('4242424242424242');
      await button.click();
    },
  };
};

describe('a booking is created and paid once', () => {
  it('with a saved card, even if the customer presses twice', async () => {
    const { page, sandbox, button, countBookings, errors } = await openPayment();
    // Keeps the first request unanswered, so that the second press comes while the booking is
    // still being made.
    const release = sandbox.holdResponse('POST /customer/potentials');
    await button.click();
    await page.clock.runFor(1000);
    // Forced, because a normal click would wait for a disabled button to be enabled again.
    await button.click({ force: true });
    release();
    await waitForRoute(page, 'BookingShow');
    assert.equal(countBookings(), 1);
    assert.deepEqual(errors, []);
  });

  it('at once, even if the customer has read the recap for two minutes', async () => {
    const { page, sandbox, button } = await openPayment();
    // A trial waits until the button can be pressed, without pressing it. The two minutes then
    // start from a recap that is ready.
    await button.click({ trial: true });
    await page.clock.runFor(120_000);
    // Empties the list, so that its first entry is the first request after the press. Refreshing
    // anything before booking would put another path there.
    sandbox.requests.length = 0;
    await button.click();
    await waitForRoute(page, 'BookingShow');
    assert.equal(sandbox.requests[0]?.path, '/customer/potentials');
  });

  it('and shown before it is fetched again', async () => {
    const { page, sandbox, button } = await openPayment();
    for (const route of ['GET /customer/potentials/:id/orders/next', 'GET /customer/potentials/:id'])
      sandbox.holdResponse(route);
    // Neither request above is ever released, so the heading has to come from what the app knows
    // without them.
    await button.click();
    await page.getByRole('heading', { name: /^Demande enregistrée/ }).waitFor();
  });

  it('with a new card, which is saved for the next booking', async () => {
    const { page, sandbox, payWithNewCard, countBookings } = await openPayment();
    await payWithNewCard();
    await waitForRoute(page, 'BookingShow');
    assert.equal(countBookings(), 1);
    assert.equal(sandbox.state.creditCards.at(-1)?.stripe_id, 'pm_new');
  });

  it('with a new card, if the request for the saved cards gets no response', async () => {
    const { page, button, countBookings } = await openPayment({
      prepare: (sandbox) => {
        // The promise doesn't settle, so the request stays open until the app gives up by itself.
        sandbox.injectFault('GET /customer/credit_cards', { until: new Promise(() => {}) });
      },
    });
    // The app tries twice.
    for (const _ of [1, 2]) await page.clock.runFor(17_000);
    await page.getByPlaceholder('1234 1234 1234 1234').fill('4242424242424242');
    await button.click();
    await waitForRoute(page, 'BookingShow');
    assert.equal(countBookings(), 1);
  });

  it('with another card, after the customer declined the payment with the first one', async () => {
    const { page, sandbox, button, answerBank, payWithNewCard, countBookings } = await openPayment();
    sandbox.state.events.bankAsksTheCustomer();
    await answerBank({ error: 'Vous avez refusé' });
    await button.click();
    await page.getByText('Vous avez refusé').waitFor();
    assert.equal(countBookings(), 0);
    // Moves past the short time in which the button ignores another press.
    await page.clock.runFor(1000);
    // The button must be back inside the window after the refusal, so that the customer can try
    // again.
    await page.waitForFunction(
      (element) => element && element.getBoundingClientRect().bottom <= innerHeight,
      await button.elementHandle(),
    );
    await payWithNewCard();
    await waitForRoute(page, 'BookingShow');
    assert.equal(countBookings(), 1);
  });

  it('with a card whose bank asks for two confirmations', async () => {
    const { page, sandbox, button, countBookings } = await openPayment();
    const body = {
      errors: ['Confirmez'],
      requires_action: true,
      payment_intent_client_secret: 'pi_1_secret',
    };
    // The first two attempts ask for a confirmation and create nothing. The third reaches the
    // marketplace, which makes the one booking.
    sandbox.mockResponse('POST /customer/potentials', { status: 422, body, times: 2 });
    await button.click();
    await waitForRoute(page, 'BookingShow');
    assert.equal(countBookings(), 1);
  });

  for (const route of ['Recap', 'Payment'] as const)
    it(`even if the customer tries to leave the ${route} and a sheet opens`, async () => {
      const { page, sandbox, button, answerBank, press, countBookings, errors } = await openPayment({
        route,
      });
      sandbox.state.events.bankAsksTheCustomer();
      await answerBank({ after: 3000 });
      await button.click();
      // The payment must be under way before the customer tries to leave, or the app would have no
      // reason to stay.
      await page.getByRole('progressbar').first().waitFor();
      await press('Retour');
      await press('Tolvik');
      assert.equal(await getRoute(page), route);
      // Opens a sheet over the screen while the bank is still waiting. The booking must come to
      // the front all the same once the three seconds are over.
      await page.evaluate(() => window.app?.open('MembershipPaywall'));
      await page.clock.runFor(3000);
      await waitForRoute(page, 'BookingShow');
      assert.equal(countBookings(), 1);
      assert.ok(sandbox.requests.filter(({ path }) => path.endsWith('/validate')).length <= 1);
      assert.deepEqual(errors, []);
    });

  it('even if the customer opens another session from a push meanwhile', async () => {
    const { page, sandbox, button, answerBank, press, countBookings } = await openPayment();
    sandbox.state.events.bankAsksTheCustomer();
    // The bank takes a minute, which leaves time to open the other session and look at it.
    await answerBank({ id: 'pi_new', after: 60_000 });
    await button.click();
    await page.evaluate(
      (id) => window.standIns?.push.tap({ type: 'order', event: 'confirmed', id }),
      findBooking(sandbox, 'haircut', ['proAccepts']).bookingId,
    );
    await press('Voir ma réservation');
    await waitForRoute(page, 'BookingShow');
    await page.clock.runFor(60_000);
    // The other session is in front when the bank answers, so this heading shows that the app has
    // moved on to the new booking.
    await page.getByRole('heading', { name: /^Demande enregistrée/ }).waitFor();
    assert.equal(countBookings(), 1);
  });

  it('even if the response is lost: a second attempt shows a warning', async () => {
    const { page, sandbox, button, countBookings } = await openPayment();
    const removeFault = sandbox.injectFault('POST /customer/potentials', { drop: true });
    await button.click();
    await page.getByText('Erreur de connexion').waitFor();
    removeFault();
    await page.clock.runFor(1000);
    await button.click();
    await page.getByText('Déjà réservé').waitFor();
    // The first attempt did create the booking, though its response was lost. The second must add
    // none.
    assert.equal(countBookings(), 1);
  });
});
