/*
 * Drives the account tab in a real browser and checks three things: what the page shows, what the
 * sandbox was sent, and what the sandbox holds afterwards. A test opens its own app, acts through
 * visible labels as a customer would, and sets up the sandbox's answers before the step that needs
 * them. The apps are closed after each test and the browser once at the end, so a test can leave
 * its page in whatever state it reached.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { BRITISH_CUSTOMER, closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/**
 * The name must match in full. `last()` takes the latest match in document order, because
 * Playwright refuses to click when a locator matches several buttons.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

describe('the account tab', () => {
  it('keeps the edited profile after a failure, and asks to confirm only unsaved changes', async () => {
    const app = await openApp({ customer: FRENCH_CUSTOMER });
    const { page, sandbox } = app;
    await page.getByRole('tab', { name: 'Compte' }).click();
    await press(page, 'Informations personnelles');
    const lastName = page.getByLabel('Nom', { exact: true });
    await lastName.fill('Grand');
    await page.getByLabel(/naissance/).fill('1990-05-12');
    // The text in `errors` has to reach the page although the status is 503, a failure of the
    // server rather than a refusal of the input.
    sandbox.mockResponse('PUT /user', { status: 503, body: { errors: ['Nom refusé'] }, times: 1 });
    await press(page, 'Enregistrer');
    await page.getByText('Nom refusé').waitFor();
    assert.equal(await lastName.inputValue(), 'Grand');
    const edits = { last_name: 'Grand', date_of_birth: '1990-05-12' };
    // The strict comparison fails on any extra key, so the form may send the two edited fields and
    // nothing else of the profile.
    assert.deepEqual(sandbox.requests.findLast(({ method }) => method === 'PUT')?.body, { user: edits });

    const saved = sandbox.state.accounts.findByEmail(FRENCH_CUSTOMER.email)?.user ?? {};
    // The answer differs from the typed "Grand" only in case. The form can show "GRAND" later only
    // if it took over the answer of the server instead of keeping its own text.
    Object.assign(saved, { last_name: 'GRAND' });
    sandbox.mockResponse('PUT /user', { status: 200, body: { data: saved }, times: 1 });
    await press(page, 'Enregistrer');
    // No question about unsaved changes is answered here: after a successful save the form has to
    // close by itself.
    await press(page, 'Informations personnelles');
    // `lastName` is a locator, which is looked up again on each use, so it finds the field of the
    // reopened form.
    assert.equal(await lastName.inputValue(), 'GRAND');

    await lastName.fill('Petit');
    await press(page, 'Retour');
    await page.getByText('Modifications en cours').waitFor();
    // "Annuler" drops the edit and leaves the form. The next step opens the form again and expects
    // "GRAND", not "Petit".
    await press(page, 'Annuler');
    await press(page, 'Informations personnelles');
    assert.equal(await lastName.inputValue(), 'GRAND');
    assert.deepEqual(app.errors, []);
  });

  it('keeps its place when a field is corrected after a refusal', async () => {
    // The low window makes the form longer than the screen, so that the refusal can be scrolled
    // out of view at all.
    const { page, sandbox } = await openApp({ customer: FRENCH_CUSTOMER, size: { width: 390, height: 600 } });
    await page.getByRole('tab', { name: 'Compte' }).click();
    await press(page, 'Informations personnelles');
    sandbox.mockResponse('PUT /user', { status: 422, body: { errors: ['Email refusé'] } });
    const email = page.getByLabel('Email');
    await email.fill('used@tolvik.test');
    await press(page, 'Enregistrer');
    const refusal = page.getByText('Email refusé');
    await refusal.waitFor();

    // Not a complete address. Saving from the question about unsaved changes now meets an error of
    // the form itself, in addition to the earlier refusal.
    await email.fill('used');
    await press(page, 'Retour');
    await press(page, 'Enregistrer');
    await page.getByText(/le formulaire comporte des erreurs/).waitFor();
    // The focus scrolls down to the field.
    await email.focus();
    await page.waitForTimeout(600);
    await email.fill('new@tolvik.test');
    // There is no event to wait for when the page stays where it is, so this leaves time for an
    // unwanted scroll to happen.
    await page.waitForTimeout(600);
    // The box is relative to the visible area: -120 means that the refusal is above the screen,
    // and passes. A refusal without a box counts as 0 and fails the test.
    const { y = 0 } = (await refusal.boundingBox()) ?? {};
    assert.ok(y < 0, `The page has scrolled up to the error, which is at ${y}`);
  });

  it('signs out although the marketplace and all services fail', async () => {
    const app = await openApp({
      customer: FRENCH_CUSTOMER,
      prepare: (sandbox) => sandbox.injectFault('DELETE /session', { drop: true }),
    });
    const { page } = app;
    await page.getByRole('tab', { name: 'Compte' }).click();
    await page.evaluate(() => {
      // The services fail only now, after a normal launch, so that the sign-out alone has to cope
      // with them.
      for (const service of ['push', 'messenger', 'analytics', 'social', 'errors'] as const)
        window.standIns?.fail(service);
    });
    await press(page, 'Me déconnecter');
    await page.getByRole('tab', { name: 'Réserver', selected: true }).waitFor();
    await page.getByRole('tab', { name: 'Compte' }).click();
    await page.getByLabel('Mot de passe', { exact: true }).waitFor();
    // `getItem` returns null for a missing key. A token left here would outlive the sign-out on
    // the screen.
    assert.equal(await page.evaluate(() => localStorage.getItem('TOLVIK-TOKEN')), null);
  });

  it('deletes the account without asking about unsaved changes', async () => {
    const app = await openApp({ language: 'en', country: 'GB', customer: BRITISH_CUSTOMER });
    const { page, sandbox } = app;
    await page.getByRole('tab', { name: 'My Account' }).click();
    await press(page, 'Personal information');
    // Leaves an unsaved change behind. A question about it would block the steps below, which
    // don't answer one.
    await page.getByLabel('First name').fill('Olly');
    await press(page, 'Delete my account');
    await press(page, 'Delete permanently');
    await press(page, 'Confirm');
    await page.getByRole('tab', { name: 'Book', selected: true }).waitFor();
    await page.getByRole('tab', { name: 'My Account' }).click();
    await page.getByLabel('Password', { exact: true }).waitFor();
    assert.equal(sandbox.state.accounts.findByEmail(BRITISH_CUSTOMER.email), undefined);
  });
});
