import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import {
  closeApps,
  closeBrowser,
  FRENCH_CUSTOMER,
  getRoute,
  openApp,
  openLink,
  waitForRoute,
} from './openApp.ts';
import { takeSteps } from './steps.ts';

afterEach(closeApps);
after(closeBrowser);

const SITE = 'https://www.tolvik.example';

const waitForBooking = (page: Page, bookingId: string) => waitForRoute(page, 'BookingShow', { bookingId });
const getHomeTab = (page: Page) => page.getByRole('tab', { name: 'Réserver', selected: true });

describe('a link that opens the app', () => {
  it('leads a customer to their booking', async () => {
    const link = `${SITE}/espace-client/rendez-vous/order_1?utm_source=mail`;
    const { page } = await openApp({ customer: FRENCH_CUSTOMER, link });
    await waitForBooking(page, 'order_1');
  });

  it('waits for the sign-in, if it is about a booking', async () => {
    const { page } = await openApp({ link: `${SITE}/commandes/potential_1/propositions` });
    await getHomeTab(page).waitFor();
    await takeSteps(page).signInFromAccountTab();
    await waitForBooking(page, 'potential_1');
  });
});

describe('a link that arrives later', () => {
  it('opens one booking after the other, and the home tab when it is not ours', async () => {
    const { page, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    await getHomeTab(page).waitFor();
    await openLink(page, `${SITE}/commandes-exclusives/potential_1`);
    await waitForBooking(page, 'potential_1');
    await openLink(page, `${SITE}/espace-client/rendez-vous/order_2`);
    await waitForBooking(page, 'order_2');

    await openLink(page, 'https://evil.example/espace-client/rendez-vous/order_3');
    await getHomeTab(page).waitFor();
    await page.getByRole('tab', { name: 'Compte' }).click();
    await openLink(page, `${SITE}/espace-client/rendez-vous/..%2F..%2Fsession`);
    await getHomeTab(page).waitFor();
    await openLink(page, `${SITE}/espace-client/parrainage`);
    await page.getByText('CAMILLE5').waitFor();
    assert.deepEqual(errors, []);
  });

  it('is not kept for whoever signs in afterwards', async () => {
    const { page } = await openApp();
    await getHomeTab(page).waitFor();
    await openLink(page, `${SITE}/espace-client/rendez-vous/order_1`);
    await takeSteps(page).signInFromAccountTab();
    await page.getByLabel('Mot de passe').waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Compte', selected: true }).waitFor();
    assert.equal(await getRoute(page), 'MyAccount');
  });
});
