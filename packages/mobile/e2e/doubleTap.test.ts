import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import type { Locator, Page } from 'playwright-core';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { createActions } from './actions.ts';
import { BASKETS, MASSAGE_RECAP } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/** Stops the time of the page, so that quick taps are quick on a slow machine too. */
const stopClock = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);

/** Taps at the place of the last tap. */
const tapAgain = async (page: Page) => {
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
};

const doubleTap = async (button: Locator, nextScreen: ScreenName) => {
  const page = button.page();
  // Waits for the end of animations.
  await button.click({ trial: true });
  await stopClock(page);
  await button.click();
  await waitForRoute(page, nextScreen);
  await page.clock.runFor(300);
  await tapAgain(page);
  await page.clock.resume();
  await page.waitForTimeout(300);
};

describe('an impatient tap', () => {
  it('does not confirm a second booking in a dialog that has just opened', async () => {
    const { page, sandbox } = await openApp({ customer: FRENCH_CUSTOMER, ...MASSAGE_RECAP });
    const before = sandbox.state.potentials.length;
    const book = page.getByRole('button', { name: /^Réserver/ });
    const removeFault = sandbox.injectFault('POST /customer/potentials', { drop: true });
    await book.click();
    await page.getByText('Erreur de connexion').waitFor();
    removeFault();

    await stopClock(page);
    const release = sandbox.holdResponse('POST /customer/potentials/validate');
    await book.evaluate((button) => button.scrollIntoView({ block: 'end' }));
    // The right half, where the button of the dialog will be.
    await book.click({ position: { x: 250, y: 10 } });
    await page.clock.runFor(1000);
    release();
    await page.getByRole('button', { name: 'Oui, réserver' }).waitFor();
    await page.clock.runFor(300);
    await tapAgain(page);
    await page.clock.runFor(1000);
    assert.equal(await getRoute(page), 'Recap');
    assert.equal(sandbox.state.potentials.length, before + 1);

    await tapAgain(page);
    await page.clock.resume();
    await waitForRoute(page, 'BookingShow');
    assert.equal(sandbox.state.potentials.length, before + 2);
  });
});

describe('a double tap', () => {
  it('closes a dialog, but not the request for notifications that was waiting for it', async () => {
    const params = { bookingId: '', bookingType: '' };
    const { page } = await openApp({
      language: 'en',
      customer: FRENCH_CUSTOMER,
      route: 'BookingShow',
      params,
      prepare: (sandbox) => Object.assign(params, findBooking(sandbox, 'haircut')),
      standIns: { push: { requestable: true } },
    });
    await createActions(page).press('Cancel my session');
    const titles = page.getByRole('dialog').getByRole('heading');
    await titles.waitFor();
    const cancellation = await titles.allTextContents();
    await page.clock.runFor(6000);
    assert.deepEqual(await titles.allTextContents(), cancellation);

    await stopClock(page);
    await page.getByRole('button', { name: 'Close the dialogue box' }).click();
    await page.getByRole('heading', { name: 'Notifications' }).waitFor();
    await page.clock.runFor(300);
    await tapAgain(page);
    await page.clock.resume();
    await page.waitForTimeout(300);
    assert.deepEqual(await titles.allTextContents(), ['Notifications ']);
  });

  it('refuses the club without booking the session under the offer', async () => {
    const { page, sandbox } = await openApp({
      language: 'en',
      customer: FRENCH_CUSTOMER,
      ...MASSAGE_RECAP,
      prepare: ({ state }) => {
        const user = state.accounts.findByEmail(FRENCH_CUSTOMER.email)?.user;
        if (user) user.membership = null;
      },
    });
    const before = sandbox.state.potentials.length;
    await waitForRoute(page, 'MembershipPaywall');
    await page.getByText('on this session!').waitFor();
    const refuse = page.getByRole('button', { name: 'Continue without the Club' });
    const book = page.getByRole('button', { name: 'Book my session', includeHidden: true });
    await book.evaluate((button) => button.scrollIntoView({ block: 'end' }));
    await doubleTap(refuse, 'Recap');
    assert.equal(await getRoute(page), 'Recap');
    assert.equal(sandbox.state.potentials.length, before);

    await book.click();
    await waitForRoute(page, 'BookingShow');
  });

  it('signs in, and does not press the link that moves up when the last error disappears', async () => {
    const { page, sandbox } = await openApp({ route: 'SignIn' });
    const connect = page.getByRole('button', { name: 'Me connecter', exact: true });
    await page.getByLabel('Email').fill(FRENCH_CUSTOMER.email);
    await page.getByLabel('Mot de passe').fill('oublié');
    await connect.click();
    const error = page.getByText('Email ou mot de passe incorrect');
    await error.waitFor();
    await page.getByLabel('Mot de passe').fill(FRENCH_CUSTOMER.password);

    await stopClock(page);
    const release = sandbox.holdResponse('POST /session');
    // Where the link to the sign-up will be.
    await connect.click({ position: { x: 230, y: 20 } });
    await error.waitFor({ state: 'detached' });
    await page.clock.runFor(200);
    await tapAgain(page);
    await page.clock.runFor(1000);
    assert.equal(await getRoute(page), 'SignIn');
    release();
    await page.clock.resume();
    await waitForRoute(page, 'Home');
  });

  it('takes one step forward, and one back', async () => {
    const { page } = await openApp({ route: 'CleaningDuration', basket: BASKETS.regularCleaning });
    await doubleTap(page.getByRole('button', { name: 'Suivant' }), 'CleaningOptions');
    assert.equal(await getRoute(page), 'CleaningOptions');
    await doubleTap(page.getByRole('button', { name: 'Retour' }), 'CleaningDuration');
    assert.equal(await getRoute(page), 'CleaningDuration');
  });
});
