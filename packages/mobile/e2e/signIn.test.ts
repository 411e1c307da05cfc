/*
 * Follows customers who sign in with a password or with Google, and checks where they end up and
 * what is left of their booking. Some tests start in the middle of a booking with a prepared
 * basket, others on the account tab. The country of the account matters: the French app is also
 * used with a British customer, whose account can end or restart the booking. The last test covers
 * the request for a new password, first without and then with a working network.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { BASKETS } from './baskets.ts';
import {
  BRITISH_CUSTOMER,
  closeApps,
  closeBrowser,
  FRENCH_CUSTOMER,
  openApp,
  waitForRoute,
} from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/**
 * Takes the same options as `openApp`. The pattern covers the French and the British name of the
 * tab.
 */
const openAccountTab = async (...options: Parameters<typeof openApp>) => {
  const app = await openApp(...options);
  await app.page.getByRole('tab', { name: /Compte|My Account/ }).click();
  return app;
};

const signInWithGoogle = async (page: Page, accessToken: string) => {
  await page.evaluate(
    (token) => window.standIns?.social.answer('google', { accessToken: token }),
    accessToken,
  );
  await page.getByRole('button', { name: /Google/ }).click();
};

describe('the sign-in', () => {
  it('returns to the booking that it interrupted', async () => {
    const { page } = await openApp();
    await page.getByText('Coiffure').click();
    await page.getByRole('button', { name: 'Me connecter' }).click();
    await page.getByLabel('Email').fill(FRENCH_CUSTOMER.email);
    // A wrong password first: the error must leave the form usable, and the second attempt must
    // still find its way back to the booking.
    await page.getByLabel('Mot de passe').fill('oublié');
    await page.getByLabel('Mot de passe').press('Enter');
    await page.getByText('Email ou mot de passe incorrect').waitFor();

    await page.getByLabel('Mot de passe').fill(FRENCH_CUSTOMER.password);
    await page.getByLabel('Mot de passe').press('Enter');
    await page.getByText('Bonjour Camille !').waitFor();
    // The form has to be gone from the page, not just covered, before the route is checked.
    await page.getByLabel('Mot de passe').waitFor({ state: 'detached' });
    await waitForRoute(page, 'LocationSelection');
  });

  it('ends a booking if the universe is not available in the country of the account', async () => {
    const { page, errors } = await openApp({ route: 'SearchPros', basket: BASKETS.babysitting });
    // The basket is ready for the search, but nobody is signed in, so the app asks for an account
    // first.
    await waitForRoute(page, 'SignupChoice');
    await page.getByRole('button', { name: 'Connectez-vous ici' }).click();
    await page.getByLabel('Email').fill(BRITISH_CUSTOMER.email);
    await page.getByLabel('Mot de passe').fill(BRITISH_CUSTOMER.password);
    await page.getByLabel('Mot de passe').press('Enter');
    await page.getByText(/La garde d'enfants n'est pas \(encore\) disponible/).waitFor();
    await page.getByRole('button', { name: /choisir un autre service/ }).click();
    await waitForRoute(page, 'Home');
    // The refused booking must not linger: the basket is emptied, not only left.
    assert.deepEqual(await page.evaluate(() => window.app?.getBasket().basketContent), []);
    assert.deepEqual(errors, []);
  });

  it('restarts a booking if the account belongs to another country', async () => {
    const { page } = await openApp({ route: 'SearchPros', basket: BASKETS.massage });
    await waitForRoute(page, 'SignupChoice');
    await signInWithGoogle(page, 'known-oliver');
    await waitForRoute(page, 'LocationSelection');
    // If the app isn't there, both values are undefined and the comparison below fails. The
    // universe survives the change of country, while the address is dropped and has to be chosen
    // again.
    const { universe, address } = (await page.evaluate(() => window.app?.getBasket())) ?? {};
    assert.deepEqual({ universe, address }, { universe: 'massage', address: {} });
  });

  it('with Google shows the account, once the identity belongs to a customer', async () => {
    const { page } = await openAccountTab({ language: 'en', country: 'GB' });
    // An identity without an account leads to a message and leaves the sign-in open, so the second
    // answer can be tried on the same screen.
    await signInWithGoogle(page, 'new-james');
    await page.getByText(/you don’t have an existing Tolvik account/).waitFor();
    await signInWithGoogle(page, 'known-oliver');
    await page.getByLabel('Password').waitFor({ state: 'detached' });
    // Signing in from the account tab must stay there instead of moving on to the home screen.
    assert.equal(await page.getByRole('tab', { name: 'My Account' }).getAttribute('aria-selected'), 'true');
  });

  it('sends a link to reset the password', async () => {
    const { page, sandbox } = await openAccountTab({ language: 'en', country: 'GB' });
    await page.getByRole('button', { name: 'Forgot your password?' }).click();
    sandbox.injectFault('POST /passwords', { drop: true });
    // The sign-in below has an e-mail field as well, and `getByLabel` also finds hidden fields.
    // The last one belongs to the screen on top.
    await page.getByLabel('E-mail').last().fill(BRITISH_CUSTOMER.email);
    await page.getByRole('button', { name: 'Reset my password' }).click();
    await page.getByRole('alert').getByText('Network error').waitFor();

    // An empty fault takes the place of the dropped connection. The address isn't typed again, so
    // the form must have kept it through the error.
    sandbox.injectFault('POST /passwords', {});
    await page.getByRole('button', { name: 'Reset my password' }).click();
    await page.getByText('you will receive a link').waitFor();
    await page.getByRole('button', { name: 'Back to home screen' }).click();
    await page.getByRole('tab', { name: 'Book', selected: true }).waitFor();
  });
});
