/*
 * Tests two options that a customer can add: the club membership and the instant tax credit. State
 * is prepared in the sandbox marketplace before the page loads, then the test acts through the
 * English interface and checks the page, the app's basket or the marketplace's records. Several
 * tests hold, replace or drop a response to control what the app knows at a given moment. Those
 * faults are set once the app is open, and before the click that sends the request.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Membership } from '@tolvik/common/user';
import { BASKETS, MASSAGE_RECAP } from './baskets.ts';
import {
  closeApps,
  closeBrowser,
  FRENCH_CUSTOMER,
  getRoute,
  openApp,
  readCalls,
  waitForRoute,
} from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

type Options = Parameters<typeof openApp>[0];

/**
 * Opens the app for the French customer with a changed membership. Null removes the membership, an
 * empty object keeps it as it is, and other values replace single fields: with has_subscription_id
 * set to false, for example, the public_id of the existing membership stays.
 */
const openAs = (membership: Partial<Membership> | null, options: Options) =>
  openApp({
    language: 'en',
    customer: FRENCH_CUSTOMER,
    ...options,
    // Comes after the spread and so replaces the prepare of the options, which is why that one is
    // called by hand below. It runs last and sees the membership already changed.
    prepare: (sandbox) => {
      const user = sandbox.state.accounts.findByEmail(FRENCH_CUSTOMER.email)?.user;
      if (user) user.membership = membership && { ...(user.membership as Membership), ...membership };
      options?.prepare?.(sandbox);
    },
  });

describe('the club', () => {
  it('is offered during a booking, and joined with it', async () => {
    const { page, sandbox, errors } = await openAs(null, MASSAGE_RECAP);
    await waitForRoute(page, 'MembershipPaywall');
    await page.getByText('on this session!').waitFor();
    // Measured while the offer is still open. The late click then goes to bare coordinates, since
    // a click on the button itself would wait for a button that is going away.
    const refusal = await page.getByRole('button', { name: 'Continue without the Club' }).boundingBox();
    await page.getByRole('button', { name: /^Try it for/ }).click();
    // This click comes too late, because the offer is already closing.
    if (refusal) await page.mouse.click(refusal.x + 10, refusal.y + 10);
    await waitForRoute(page, 'Recap');
    // The late click on the refusal must not undo the choice that was made first.
    assert.equal(await page.evaluate(() => window.app?.getBasket().isMembershipRequested), true);
    await page.getByRole('button', { name: /^Book/ }).click();
    await waitForRoute(page, 'BookingShow');
    // The basket only holds the wish to join. The booking passes it on, and the marketplace then
    // records it on the customer's account.
    assert.equal(
      sandbox.state.accounts.findByEmail(FRENCH_CUSTOMER.email)?.user.membership?.status,
      'requested',
    );
    assert.deepEqual(errors, []);
  });

  // Closing the offer is not the same as refusing it: the basket then keeps undefined, and the
  // strict comparison tells this apart from false.
  for (const [answer, isRequested] of [
    [/^Try it for/, true],
    ['Continue without the Club', false],
    ['Close', undefined],
  ] as const)
    it(`is joined only if the customer agrees: ${answer}`, async () => {
      const { page } = await openAs(null, MASSAGE_RECAP);
      await waitForRoute(page, 'MembershipPaywall');
      await page.getByRole('button', { name: answer }).click();
      await waitForRoute(page, 'Recap');
      assert.equal(await page.evaluate(() => window.app?.getBasket().isMembershipRequested), isRequested);
    });

  it('can be cancelled, even if the response is lost', async () => {
    for (const situation of ['usual', 'lost response']) {
      const { page, sandbox, close } = await openAs(
        { has_subscription_id: situation === 'usual' ? false : null },
        { route: 'MembershipManagement' },
      );
      if (situation === 'lost response')
        sandbox.injectFault('DELETE /customer/memberships/:id', { drop: true });
      await page.getByRole('button', { name: 'Cancel my subscription' }).click();
      await page.getByRole('button', { name: 'Cancel my Club membership' }).click();
      await page.getByText('Your Club Tolvik membership has been cancelled.').waitFor();
      // An error could still appear just after the success message, and the count below doesn't
      // wait for one.
      await page.waitForTimeout(300);
      assert.equal(await page.getByText(/^Error/).count(), 0);
      // Closes this app before the next situation opens its own. It also takes itself off the list
      // that closeApps works through, so it isn't closed twice.
      await close();
    }
  });

  it('scrolls to the error if it can not be cancelled', async () => {
    const { page, sandbox } = await openAs(
      { has_subscription_id: false },
      { route: 'MembershipManagement', size: { width: 320, height: 568 } },
    );
    const body = { errors: ['Ask customer service'] };
    sandbox.mockResponse('DELETE /customer/memberships/:id', { status: 503, body });
    const cancel = page.getByRole('button', { name: 'Cancel my subscription' });
    // Puts the button at the lower edge of the screen, so that whatever follows it starts out of
    // sight.
    await cancel.evaluate((button) => button.scrollIntoView({ block: 'end' }));
    await cancel.click();
    await page.getByRole('button', { name: 'Cancel my Club membership' }).click();
    const error = await page.getByText('Ask customer service').elementHandle();
    // Being in the page is not enough: the lower edge of the error must be inside the window. On
    // this screen of 568 pixels, an error that ends at 600 fails until the app has scrolled by at
    // least 32.
    await page.waitForFunction((text) => text && text.getBoundingClientRect().bottom <= innerHeight, error);
  });

  it('disappears from the account tab if the customer leaves before the response', async () => {
    const { page, sandbox } = await openAs({ has_subscription_id: false }, {});
    await page.getByRole('tab', { name: 'My Account' }).click();
    const club = page.getByRole('button', { name: 'The Tolvik Club' });
    await club.click();
    // The account tab refetches the customer before the server has cancelled the membership.
    const member = structuredClone(sandbox.state.accounts.findByEmail(FRENCH_CUSTOMER.email)?.user);
    // Used for one request only. The next request for the customer gets the marketplace's real
    // answer again.
    sandbox.mockResponse('GET /user', { body: member, times: 1 });
    const release = sandbox.holdResponse('DELETE /customer/memberships/:id');
    await page.getByRole('button', { name: 'Cancel my subscription' }).click();
    const dialog = page.getByRole('dialog');
    await dialog.getByRole('button', { name: 'Cancel my Club membership' }).click();
    await dialog.getByRole('button', { name: 'Close' }).first().click();
    await page.getByRole('button', { name: 'Back' }).click();
    await waitForRoute(page, 'MyAccount');
    // Shows that the entry is still there while the cancellation is pending. Otherwise, its
    // absence at the end could not be put down to the response.
    await club.waitFor();
    release();
    await club.waitFor({ state: 'detached' });
  });

  it('opens the billing portal', async () => {
    const { page, sandbox } = await openAs({}, { route: 'MembershipManagement' });
    await page.getByRole('button', { name: 'Manage my subscription' }).click();
    assert.ok((await readCalls(page)).includes('browser open'));
    const user = sandbox.state.accounts.findByEmail(FRENCH_CUSTOMER.email)?.user;
    // Built before the request, because the membership that supplies the id is gone afterwards.
    const portal = `${sandbox.url}/pages/billing-portal?member=${user?.membership?.public_id}`;
    await fetch(portal, { method: 'POST' });
    assert.equal(user?.membership, null);
  });
});

describe('the instant tax credit', () => {
  const openCleaning = async (options: Options = {}) => {
    const app = await openApp({ language: 'en', customer: FRENCH_CUSTOMER, ...options });
    // Looked up in the records of the running marketplace, so the booking can't be given to
    // openApp as a route. It is opened by hand once the home tab is in front.
    const cleaning = app.sandbox.state.orders.find(
      ({ details, stage }) =>
        details.universe === 'cleaning' && stage === 'Accepted' && details.country_code === 'FR',
    );
    await waitForRoute(app.page, 'Home');
    const params = { bookingId: cleaning?.public_id, bookingType: 'order' };
    await app.page.evaluate((booking) => window.app?.open('BookingShow', booking), params);
    return { ...app, cleaning };
  };

  it('can be activated in the customer area, and deactivated again', async () => {
    const { page, sandbox, cleaning, errors } = await openCleaning();
    const activate = page.getByRole('button', { name: 'Activate instant tax credit', exact: true });
    await activate.click();
    await waitForRoute(page, 'InstantTaxCreditWebview');
    const customerArea = page.frameLocator('[data-testid="web-cst-webview"]');
    await customerArea.getByText('Camille').waitFor();
    const { query } = sandbox.requests.findLast(({ path }) => path.startsWith('/customer-area')) ?? {};
    // The customer area must be opened for the recurring booking to which this order belongs, not
    // for the order itself.
    assert.equal(query?.potential_public_id, cleaning?.potential);

    // Sends a message under a foreign address while the customer area is open. The click that
    // follows needs the customer area to be there still.
    await page.evaluate(() =>
      window.standIns?.webView.post('instant_tax_credit_opt_in', 'https://evil.test'),
    );
    await customerArea.getByRole('button', { name: 'Switch it on' }).click();
    await waitForRoute(page, 'BookingShow');
    await page.getByText('Account Instant tax credit created.').waitFor();

    const deactivate = async () => {
      await page.getByRole('button', { name: 'Deactivate instant tax credit' }).click();
      // The exact name matters: a loose match would also find the longer name of the button
      // pressed just before.
      await page.getByRole('button', { name: 'Deactivate', exact: true }).click();
    };
    const route = 'PUT /customer/potentials/:id';
    // Refuses the first attempt only, so that the second one reaches the fault set further down.
    sandbox.mockResponse(route, { status: 422, body: { errors: ['A payment is pending'] }, times: 1 });
    await deactivate();
    await page.getByText(/A payment is pending/).waitFor();
    // The button ignores a second press within half a second.
    await page.clock.runFor(1000);
    // The marketplace makes this change, but its response is lost.
    sandbox.injectFault(route, { drop: true });
    await deactivate();
    // The button to activate comes back only if the app treats the lost response as a completed
    // change.
    await activate.waitFor();
    assert.equal(await page.getByText(/Network error/).count(), 0, 'The change is reported as a failure');
    assert.deepEqual(errors, []);
  });

  it('does not open the customer area if the customer leaves before the response', async () => {
    const { page, sandbox } = await openCleaning();
    const release = sandbox.holdResponse('PUT /customer/potentials/:id');
    // Starts listening before the click, so that the response can't be missed. It is awaited only
    // after the release.
    const isSaved = page.waitForResponse((response) => response.request().method() === 'PUT');
    await page.getByRole('button', { name: 'Activate instant tax credit' }).click();
    await page.getByRole('button', { name: 'Back' }).click();
    await waitForRoute(page, 'Home');
    release();
    await isSaved;
    // Gives the app time to open the customer area by mistake. The route is read just once, so
    // checking at once could pass too early.
    await page.waitForTimeout(300);
    assert.equal(await getRoute(page), 'Home');
  });

  it('offers a retry if the customer area can’t be opened', async () => {
    const { page, sandbox } = await openCleaning();
    const removeFault = sandbox.injectFault('POST /session', { drop: true });
    await page.getByRole('button', { name: 'Activate instant tax credit' }).click();
    await page.getByText('Network error').first().waitFor();
    // From here on the session can be created, so the retry goes through.
    removeFault();
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.frameLocator('[data-testid="web-cst-webview"]').getByText('Camille').waitFor();
  });

  // A customer who already has an account isn't sent to the customer area, so there is no answer
  // to give and that step is skipped.
  for (const [situation, answer, hasAccount] of [
    ['opens a tax credit account', 'Switch it on', false],
    ['opens no account yet', 'No thanks', false],
    ['already has an account', undefined, true],
  ] as const)
    it(`is requested with a cleaning by a customer who ${situation}`, async () => {
      const { page, sandbox } = await openApp({
        language: 'en',
        customer: FRENCH_CUSTOMER,
        route: 'Recap',
        basket: BASKETS.regularCleaning,
        appointment: '2027-03-05 10:00:00',
        prepare: ({ state }) => {
          const user = state.accounts.findByEmail(FRENCH_CUSTOMER.email)?.user;
          if (user) user.tolvik_care_pairing_initialized = hasAccount;
        },
      });
      const credit = page.getByRole('switch', { name: /tax credit/i });
      // A click toggles the switch, so clicking when it is already on would turn the credit off.
      if (!(await credit.isChecked())) await credit.click();
      await page.getByRole('button', { name: /^Book/ }).click();
      if (answer) {
        await waitForRoute(page, 'InstantTaxCreditWebview');
        const customerArea = page.frameLocator('[data-testid="web-cst-webview"]');
        await customerArea.getByRole('button', { name: answer }).click();
      }
      await page.getByTestId('booking-infos-itc-wrapper').waitFor();
      // The newest booking is the last in the list. It must carry the wish for the credit in all
      // three situations, even if the customer opened no account.
      const { details } = sandbox.state.potentials.at(-1) ?? {};
      assert.equal(details?.instant_tax_credit_interested, true);
    });
});
