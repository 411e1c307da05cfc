/*
 * Checks which screen a link leads to, depending on when it arrives and whether the customer is
 * signed in. A link given to `openApp` is there from the launch and outlasts a sign-in, while
 * `openLink` delivers one to the running app, where it is dropped if nobody is signed in.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { createActions } from './actions.ts';
import {
  closeApps,
  closeBrowser,
  FRENCH_CUSTOMER,
  getRoute,
  openApp,
  openLink,
  waitForRoute,
} from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const SITE = 'https://www.tolvik.example';

/**
 * Compares the id as well, so a different booking on the same route doesn't count.
 */
const waitForBooking = (page: Page, bookingId: string) => waitForRoute(page, 'BookingShow', { bookingId });
/**
 * `selected` makes this wait for the active tab, as the tab may also be there while another one is
 * selected.
 */
const getHomeTab = (page: Page) => page.getByRole('tab', { name: 'Réserver', selected: true });

describe('a link that opens the app', () => {
  it('shows a signed-in customer their booking', async () => {
    const link = `${SITE}/espace-client/rendez-vous/order_1?utm_source=mail`;
    const { page } = await openApp({ customer: FRENCH_CUSTOMER, link });
    await waitForBooking(page, 'order_1');
  });

  it('opens the booking after the sign-in, if the customer is signed out', async () => {
    const { page } = await openApp({ link: `${SITE}/commandes/potential_1/propositions` });
    await getHomeTab(page).waitFor();
    await createActions(page).signInFromAccountTab();
    await waitForBooking(page, 'potential_1');
  });
});

describe('a link that arrives while the app is open', () => {
  it('replaces the booking on screen, and opens the home tab if the URL is unknown', async () => {
    const { page, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    await getHomeTab(page).waitFor();
    await openLink(page, `${SITE}/commandes-exclusives/potential_1`);
    await waitForBooking(page, 'potential_1');
    await openLink(page, `${SITE}/espace-client/rendez-vous/order_2`);
    await waitForBooking(page, 'order_2');

    // The path is one that would open a booking, but the host differs, so the home tab is
    // expected.
    await openLink(page, 'https://evil.example/espace-client/rendez-vous/order_3');
    await getHomeTab(page).waitFor();
    // Leaves the home tab first. If it were still selected, the wait after the next link would
    // pass without any navigation.
    await page.getByRole('tab', { name: 'Compte' }).click();
    // The last part decodes to `../../session`, which must not be taken for the id of a booking.
    await openLink(page, `${SITE}/espace-client/rendez-vous/..%2F..%2Fsession`);
    await getHomeTab(page).waitFor();
    await openLink(page, `${SITE}/espace-client/parrainage`);
    await page.getByText('CAMILLE5').waitFor();
    assert.deepEqual(errors, []);
  });

  it('is forgotten if the customer signs in later', async () => {
    const { page } = await openApp();
    await getHomeTab(page).waitFor();
    await openLink(page, `${SITE}/espace-client/rendez-vous/order_1`);
    await createActions(page).signInFromAccountTab();
    // The sign-in has to be finished before the route is read, since `getRoute` is asked only once
    // and a booking would open after it.
    await page.getByLabel('Mot de passe').waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Compte', selected: true }).waitFor();
    assert.equal(await getRoute(page), 'MyAccount');
  });
});
