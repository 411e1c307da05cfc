import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import type { Page } from 'playwright-core';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/**
 * Leaving out `id` gives a payload without a booking, which one of the tests relies on.
 */
const tap = (page: Page, type: string, event: string, id?: string) =>
  page.evaluate((payload) => window.standIns?.push.tap(payload), { type, event, id });
/**
 * Matches only while the tab is selected, so waiting for it also tells that the app has arrived at
 * its home screen.
 */
const getHomeTab = (page: Page) => page.getByRole('tab', { name: 'Réserver', selected: true });

describe('a tap on a push notification', () => {
  it('opens the booking, also if the tap launched the app', async () => {
    // Replaced in `prepare` by the function that releases the held response. Until it is called,
    // the app can't get its universes and stays in its launch.
    let launch = () => {};
    const { page } = await openApp({
      customer: FRENCH_CUSTOMER,
      waitForLaunch: false,
      prepare: (sandbox) => {
        launch = sandbox.holdResponse('GET /universes');
      },
    });
    // The call to the links service shows that the app is running its start code. The tap below
    // therefore falls into the launch, not before it.
    await page.waitForFunction(() => window.standIns?.calls.some(({ service }) => service === 'links'));
    await tap(page, 'order', 'confirmed', 'order_1');
    launch();
    await waitForRoute(page, 'CelebrationOrder', { bookingId: 'order_1' });
    // The same booking again, now with the app running. The event decides on the screen: this one
    // leads to the details instead of the celebration.
    await tap(page, 'order', 'preparation_message', 'order_1');
    await waitForRoute(page, 'BookingStatusDetails', { bookingId: 'order_1' });
  });

  it('shows the booking as it is now, not as the customer has seen it before', async () => {
    const { page, sandbox } = await openApp({ customer: FRENCH_CUSTOMER });
    const booking = findBooking(sandbox, 'haircut', ['proAccepts']);
    await page.evaluate((params) => window.app?.open('BookingShow', params), booking);
    // The customer has to see the confirmed state first, otherwise there would be no outdated
    // booking to show by mistake.
    await page.getByRole('heading', { name: 'Session confirmée' }).waitFor();
    await createActions(page).press('Retour');
    // The event cancels the booking in the sandbox and returns its pushes. The test only taps the
    // first one and never shows it, so the tap itself has to bring the new state.
    const [push] = sandbox.state.events.proCancels(booking.bookingId);
    await page.evaluate((data) => window.standIns?.push.tap(data), push);
    await page.getByRole('heading', { name: 'Session annulée' }).waitFor();
  });

  it('opens the booking of the latest push after the sign-in', async () => {
    const { page } = await openApp();
    await getHomeTab(page).waitFor();
    await tap(page, 'order', 'confirmed', 'order_1');
    // Both taps come while nobody is signed in. The second replaces the first, so "order_2" opens
    // after the sign-in.
    await tap(page, 'order', 'confirmed', 'order_2');
    await createActions(page).signInFromAccountTab();
    await waitForRoute(page, 'CelebrationOrder', { bookingId: 'order_2' });
  });

  it('has no effect if the payload is invalid', async () => {
    const { page, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    await getHomeTab(page).waitFor();
    // Three kinds of bad payload: no id, an id that would change the path of a request, and an
    // event named like a method that every plain object inherits, which a bare lookup in an object
    // would find.
    await tap(page, 'order', 'confirmed');
    await tap(page, 'order', 'new_message', '../../session');
    await tap(page, 'order', 'toString', 'order_1');
    // Nothing should happen, so there is nothing to wait for. The pause gives a wrong navigation
    // the time to show.
    await page.waitForTimeout(300);
    assert.equal(await getRoute(page), 'Home');
    assert.deepEqual(errors, []);
  });
});

describe('a push of the marketplace', () => {
  it('updates the open booking of its customer, and can be tapped', async () => {
    const { page, sandbox, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    await getHomeTab(page).waitFor();
    const request = findBooking(sandbox, 'haircut');
    await page.evaluate((params) => window.app?.open('BookingShow', params), request);
    await page.getByRole('heading', { name: /^Demande enregistrée/ }).waitFor();

    // Triggers the event over HTTP instead of through `sandbox.state`. The test doesn't touch the
    // page, so the new heading has to come from the push.
    await fetch(`${sandbox.url}/sandbox/events/proAccepts/${request.bookingId}`, { method: 'POST' });
    await page.getByRole('heading', { name: 'Session confirmée' }).waitFor();
    await page.getByRole('button', { name: 'Votre session est confirmée !' }).click();
    await waitForRoute(page, 'CelebrationOrder');
    assert.deepEqual(errors, []);
  });
});
