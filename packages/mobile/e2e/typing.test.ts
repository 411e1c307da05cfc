/*
 * Checks that a customer can go on writing while pushes make the app fetch the booking again.
 * `openCleaning` opens a cleaning booking and returns the usual actions together with
 * `typeDuringPushes`, which does the actual check on a given field. The tests only walk to a text
 * field in different places and hand it over.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import type { Locator } from 'playwright-core';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const openCleaning = async () => {
  // The booking is known only once the sandbox exists. `prepare` therefore fills this same object,
  // which `openApp` has already received as the params of the route.
  const params = { bookingId: '', bookingType: '' };
  const app = await openApp({
    customer: FRENCH_CUSTOMER,
    route: 'BookingShow',
    params,
    prepare: (sandbox) => Object.assign(params, findBooking(sandbox, 'cleaning')),
  });
  const { page, sandbox } = app;
  // The requests for the order, its messages and its cancellation, which the test disturbs after a
  // push.
  const paths = ['orders/:id', 'orders/:id/messages', 'orders/cancellation_info'];
  // Like `delayRequests`, returns one function per path that ends the disturbance, so the loop
  // below can treat both alike.
  const dropRequests = () =>
    paths.map((path) => sandbox.injectFault(`GET /customer/${path}`, { drop: true }));
  const delayRequests = () => paths.map((path) => sandbox.holdResponse(`GET /customer/${path}`));

  /** Types without a pause while pushes arrive. The requests that follow them fail at first, and are slow later. */
  const typeDuringPushes = async (field: Locator) => {
    // The only click. The keyboard types into whatever has the focus, so letters get lost if an
    // update replaces the field or takes the focus away.
    await field.click();
    await page.keyboard.type('Je pars ');
    for (const disturb of [dropRequests, delayRequests]) {
      const restore = disturb();
      // Set up before the pushes, or a quick request could be missed. The pattern ends after one
      // segment: it accepts "customer/orders/order_1" but not "customer/orders/order_1/messages".
      const refetch = page.waitForRequest(/customer.orders.[^/]*$/);
      const { proChangesBooking, proWrites } = sandbox.state.events;
      // The events change the booking and add a message in the sandbox, and their pushes are shown
      // one after the other while the field keeps the focus.
      for (const push of [...proChangesBooking(params.bookingId), ...proWrites(params.bookingId)])
        await page.evaluate((data) => window.standIns?.push.show(data), push);
      await refetch;
      await page.keyboard.type('en vacances ');
      // Until the second attempt of a failed request is over.
      await page.clock.runFor(5000);
      // The line above moves the clock of the page, whereas this passes real time, in which the
      // page can render.
      await page.waitForTimeout(300);
      await page.keyboard.type('demain ');
      // Lifts the faults or releases the held responses, so the second round starts undisturbed
      // and late data arrives after the typing.
      for (const end of restore) end();
      await page.waitForTimeout(300);
    }
    await page.keyboard.type('!');
    // Each of the two rounds adds "en vacances demain " to "Je pars ", followed by the final "!".
    // A lost, doubled or reset letter breaks the comparison.
    assert.equal(await field.inputValue(), 'Je pars en vacances demain en vacances demain !');
  };
  return { ...app, ...createActions(page), typeDuringPushes };
};

describe('a push does not interrupt the customer who writes', () => {
  it('why a session is cancelled', async () => {
    const { page, press, choose, typeDuringPushes } = await openCleaning();
    await press('Annuler une ou toutes mes sessions');
    await choose('Toutes mes sessions');
    await page.getByRole('combobox').selectOption({ label: 'Autre motif' });
    await typeDuringPushes(page.getByRole('textbox'));
  });

  it('why the sessions are paused', async () => {
    const { page, press, goOnTo, typeDuringPushes } = await openCleaning();
    await press('Mettre en pause');
    // The two dates are the limits of the pause, and the next screen opens only after both are
    // chosen.
    await press(/Lundi 8 Mars/);
    await press(/Mardi 30 Mars/);
    await goOnTo('PauseRecurrenceConfirmation');
    await typeDuringPushes(page.getByRole('textbox'));
  });

  it('to the pro', async () => {
    const { page, typeDuringPushes } = await openCleaning();
    // Another tab of the same name may be on the page, so the last one is taken.
    await page.getByRole('tab', { name: 'Messages' }).last().click();
    await typeDuringPushes(page.getByPlaceholder('Message pour Fatou ?'));
  });
});
