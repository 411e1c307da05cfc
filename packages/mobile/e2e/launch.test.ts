/*
 * Covers the way from opening the app to the first usable screen: with a session, with an expired
 * one, without a connection, and with code that loads late. Faults and mocked responses are set in
 * `prepare`, because they have to be there before the app sends its first requests. Tests then
 * lift a fault at the moment when the app should recover. The last test checks that screens which
 * fail to render don't take the navigation down with them.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Locator } from 'playwright-core';
import { listFiles } from '../../../tools/listFiles.ts';
import { BASKETS } from './baskets.ts';
import { BUILD_FOLDER } from './build.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp, readCalls, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/**
 * Turns a request into the notation that the sandbox's faults use, such as `GET /user`.
 */
const paths = (requests: { method: string; path: string }[]) =>
  requests.map(({ method, path }) => `${method} ${path}`);

describe('the launch', () => {
  it('opens the home tab for a customer who is still signed in', async () => {
    const app = await openApp({ customer: FRENCH_CUSTOMER });
    await app.page.getByRole('tab', { name: 'Réserver' }).waitFor();

    assert.deepEqual(app.errors, []);
    assert.equal(await app.page.locator('html').getAttribute('lang'), 'fr');
    // Neither the order nor the number of the requests matters, only that each was sent.
    for (const path of ['GET /universes', 'GET /config', 'GET /user'])
      assert.ok(paths(app.sandbox.requests).includes(path), path);
    const user = app.sandbox.requests.find(({ path }) => path === '/user');
    assert.equal(user?.headers['tolvik-country'], 'FR');
    assert.equal(user?.headers['accept-language'], 'fr');
    assert.ok(user?.headers.authorization);
  });

  it('limits screens and dialogs to the width of a phone in a desktop window', async () => {
    const { page } = await openApp({
      customer: FRENCH_CUSTOMER,
      standIns: { push: { requestable: true, id: 'phone-1' } },
      size: { width: 1280, height: 800 },
      basket: BASKETS.regularChildcare,
    });
    // Returns the left and right edge. A part that isn't visible has no box and yields [0, 0],
    // which fails both comparisons below.
    const getEdges = async (part: Locator) => {
      const { x = 0, width = 0 } = (await part.boundingBox()) ?? {};
      return [x, x + width];
    };
    // The dialog is 430 wide and centred in the window of 1280: (1280 - 430) / 2 = 425, and 425 +
    // 430 = 855.
    assert.deepEqual(await getEdges(page.getByRole('dialog')), [425, 855]);
    // The width of these tiles is computed from the width of the window.
    await page.evaluate(() => window.app?.open('ChildcareActivities'));
    await page.getByRole('checkbox').first().waitFor();
    const [left = 0, right = 0] = await getEdges(page.getByRole('checkbox').nth(1));
    // The second tile has to be in the right half, between the centre at 640 and the edge at 855.
    // A tile sized for the full 1280 would not fit there.
    assert.ok(left > 640 && right < 855, `${left} to ${right}`);
  });

  it('shows one dialog when the marketplace can’t be reached, and continues after a retry', async () => {
    const app = await openApp({
      language: 'en',
      prepare: (sandbox) => {
        sandbox.injectFault('GET /universes', { drop: true });
        sandbox.injectFault('GET /config', { drop: true });
      },
    });
    const dialog = app.page.getByRole('alertdialog');
    await dialog.waitFor();
    // Two requests have failed, but they must not open a dialog each.
    assert.equal(await dialog.count(), 1);

    // Empty faults replace the dropped connections. They have to be set before the click, or the
    // retry would fail as well.
    app.sandbox.injectFault('GET /universes', {});
    app.sandbox.injectFault('GET /config', {});
    await dialog.getByRole('button').click();
    await app.page.getByRole('tab', { name: 'Book' }).waitFor();
    assert.equal(await dialog.count(), 0);
  });

  it('opens a screen whose code is still loading, even if the first attempt fails', async () => {
    // Part of the file's name is only known after a build, so it is looked up in the build folder.
    const [code] = listFiles('_expo/static/js/web/lazyScreens-*.js', { cwd: BUILD_FOLDER });
    const app = await openApp({
      waitForLaunch: false,
      prepare: (sandbox) => sandbox.injectFault(`GET /${code}`, { drop: true }),
    });
    await app.page.getByRole('button', { name: 'Coiffure' }).click();
    // The progress bar proves that the screen was opened while its code was missing. Only then may
    // the fault be lifted.
    await app.page.getByRole('progressbar').waitFor();
    app.sandbox.injectFault(`GET /${code}`, {});
    await app.page.getByRole('textbox', { name: 'Adresse' }).waitFor();
    assert.deepEqual(app.errors, []);
  });

  it('signs the customer out if the session has expired', async () => {
    const app = await openApp({
      customer: FRENCH_CUSTOMER,
      prepare: (sandbox) => sandbox.mockResponse('GET /user', { status: 401, body: { error: 'expired' } }),
    });
    await app.page.getByRole('tab', { name: 'Réserver' }).waitFor();
    // `getItem` returns null for a missing key, so this shows that the token is gone and not just
    // ignored.
    assert.equal(await app.page.evaluate(() => localStorage.getItem('TOLVIK-TOKEN')), null);
  });
});

it('keeps the tabs and the back button when a screen or a sheet fails to render', async () => {
  const { page } = await openApp({ language: 'en' });
  const goBack = page.getByRole('button', { name: 'Back' });
  for (const route of ['PauseRecurrenceConfirmation', 'PrestationDetailsModal'] as const) {
    // Both throw an error without their parameters.
    await page.evaluate((name) => window.app?.open(name, {}), route);
    await page.getByText('An unknown error occurred').waitFor();
    await goBack.click();
    await waitForRoute(page, 'Home');
    // The next round looks for a button with the same name, and could otherwise find the one that
    // is about to disappear.
    await goBack.waitFor({ state: 'detached' });
  }
  await page.getByRole('tab', { name: 'Messages' }).click();
  await waitForRoute(page, 'Messages');
  // One error for each of the two routes: neither may be lost or reported twice.
  assert.equal((await readCalls(page)).filter((call) => call === 'errors capture').length, 2);
});
