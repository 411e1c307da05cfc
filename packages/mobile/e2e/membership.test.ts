import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Membership } from '@tolvik/common/user';
import { BASKETS } from './baskets.ts';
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

const openAs = (membership: Partial<Membership> | null, options: Options) =>
  openApp({
    language: 'en',
    customer: FRENCH_CUSTOMER,
    ...options,
    prepare: (sandbox) => {
      const user = sandbox.state.accounts.find(FRENCH_CUSTOMER.email)?.user;
      if (user) user.membership = membership && { ...(user.membership as Membership), ...membership };
      options?.prepare?.(sandbox);
    },
  });

const RECAP: Options = {
  route: 'Recap',
  basket: BASKETS.massage,
  time: '2027-03-02T09:00:00Z',
  appointment: '2027-03-05 10:00:00',
};

describe('the club', () => {
  it('is offered on the way to a booking, and joined with it', async () => {
    const { page, sandbox, errors } = await openAs(null, RECAP);
    await waitForRoute(page, 'MembershipPaywall');
    await page.getByText('on this session!').waitFor();
    const refusal = await page.getByRole('button', { name: 'Continue without the Club' }).boundingBox();
    await page.getByRole('button', { name: /^Try it for/ }).click();
    // Too late: the offer slides away already.
    if (refusal) await page.mouse.click(refusal.x + 10, refusal.y + 10);
    await waitForRoute(page, 'Recap');
    assert.equal(await page.evaluate(() => window.app?.getBasket().isMembershipRequested), true);
    await page.getByRole('button', { name: /^Book/ }).click();
    await waitForRoute(page, 'BookingShow');
    assert.equal(sandbox.state.accounts.find(FRENCH_CUSTOMER.email)?.user.membership?.status, 'requested');
    assert.deepEqual(errors, []);
  });

  for (const [answer, isRequested] of [
    [/^Try it for/, true],
    ['Continue without the Club', false],
    ['Close', undefined],
  ] as const)
    it(`is joined only by customers who say so: ${answer}`, async () => {
      const { page } = await openAs(null, RECAP);
      await waitForRoute(page, 'MembershipPaywall');
      await page.getByRole('button', { name: answer }).click();
      await waitForRoute(page, 'Recap');
      assert.equal(await page.evaluate(() => window.app?.getBasket().isMembershipRequested), isRequested);
    });

  it('lets go of whoever pays for it, also when the answer gets lost', async () => {
    for (const isLost of [false, true]) {
      const { page, sandbox, close } = await openAs(
        { has_subscription_id: isLost ? null : false },
        { route: 'MembershipManagement' },
      );
      if (isLost) sandbox.injectFault('DELETE /customer/memberships/:id', { drop: true });
      await page.getByRole('button', { name: 'Cancel my subscription' }).click();
      await page.getByRole('button', { name: 'Cancel my Club membership' }).click();
      await page.getByText('Your Club Tolvik membership has been cancelled.').waitFor();
      await close();
    }
  });

  it('ends for good also for whoever has gone on before the answer', async () => {
    const { page, sandbox } = await openAs({ has_subscription_id: false }, {});
    await page.getByRole('tab', { name: 'My Account' }).click();
    const club = page.getByRole('button', { name: 'The Tolvik Club' });
    await club.click();
    const answer = sandbox.holdResponse('DELETE /customer/memberships/:id');
    await page.getByRole('button', { name: 'Cancel my subscription' }).click();
    const dialog = page.getByRole('dialog');
    await dialog.getByRole('button', { name: 'Cancel my Club membership' }).click();
    await dialog.getByRole('button', { name: 'Close' }).first().click();
    await page.getByRole('button', { name: 'Back' }).click();
    await waitForRoute(page, 'MyAccount');
    answer();
    await club.waitFor({ state: 'detached' });
  });

  it('leads to the billing portal, and ends with it', async () => {
    const { page, sandbox } = await openAs({}, { route: 'MembershipManagement' });
    await page.getByRole('button', { name: 'Manage my subscription' }).click();
    assert.ok((await readCalls(page)).includes('browser open'));
    const user = sandbox.state.accounts.find(FRENCH_CUSTOMER.email)?.user;
    const portal = `${sandbox.url}/pages/billing-portal?member=${user?.membership?.public_id}`;
    await fetch(portal, { method: 'POST' });
    assert.equal(user?.membership, null);
  });
});

describe('the tax credit of a booking', () => {
  const openCleaning = async (options: Options = {}) => {
    const app = await openApp({ language: 'en', customer: FRENCH_CUSTOMER, ...options });
    const cleaning = app.sandbox.state.orders.find(
      ({ details, stage }) =>
        details.universe === 'cleaning' && stage === 'Accepted' && details.country_code === 'FR',
    );
    await waitForRoute(app.page, 'Home');
    const params = { bookingId: cleaning?.public_id, bookingType: 'order' };
    await app.page.evaluate((booking) => window.app?.open('BookingShow', booking), params);
    return app;
  };

  it('is switched on where the account for it is opened, and off again', async () => {
    const { page, errors } = await openCleaning();
    const activate = page.getByRole('button', { name: 'Activate instant tax credit', exact: true });
    await activate.click();
    await waitForRoute(page, 'InstantTaxCreditWebview');
    const customerArea = page.frameLocator('[data-testid="web-cst-webview"]');
    await customerArea.getByText('Camille').waitFor();

    await page.evaluate(() =>
      window.standIns?.webView.post('instant_tax_credit_opt_in', 'https://evil.test'),
    );
    await customerArea.getByRole('button', { name: 'Switch it on' }).click();
    await waitForRoute(page, 'BookingShow');
    await page.getByText('Account Instant tax credit created.').waitFor();

    await page.getByRole('button', { name: 'Deactivate instant tax credit' }).click();
    await page.getByRole('button', { name: 'Deactivate', exact: true }).click();
    await activate.waitFor();
    assert.deepEqual(errors, []);
  });

  it('leads nowhere whoever has left meanwhile', async () => {
    const { page, sandbox } = await openCleaning();
    const answer = sandbox.holdResponse('PUT /customer/potentials/:id');
    const isSaved = page.waitForResponse((response) => response.request().method() === 'PUT');
    await page.getByRole('button', { name: 'Activate instant tax credit' }).click();
    await page.getByRole('button', { name: 'Back' }).click();
    await waitForRoute(page, 'Home');
    answer();
    await isSaved;
    await page.waitForTimeout(300);
    assert.equal(await getRoute(page), 'Home');
  });

  it('can be left, or tried again, when the customer area does not open', async () => {
    const { page, sandbox } = await openCleaning();
    const connect = sandbox.injectFault('POST /session', { drop: true });
    await page.getByRole('button', { name: 'Activate instant tax credit' }).click();
    await page.getByText('Network error').first().waitFor();
    connect();
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.frameLocator('[data-testid="web-cst-webview"]').getByText('Camille').waitFor();
  });

  for (const [situation, answer, hasAccount] of [
    ['whose customer opens an account for it', 'Switch it on', false],
    ['whose customer wants no account for it yet', 'No thanks', false],
    ['whose customer has the account already', undefined, true],
  ] as const)
    it(`is asked for with a cleaning ${situation}`, async () => {
      const { page, sandbox } = await openApp({
        language: 'en',
        customer: FRENCH_CUSTOMER,
        route: 'Recap',
        basket: BASKETS.regularCleaning,
        time: '2027-03-02T09:00:00Z',
        appointment: '2027-03-05 10:00:00',
        prepare: ({ state }) => {
          const user = state.accounts.find(FRENCH_CUSTOMER.email)?.user;
          if (user) user.tolvik_care_pairing_initialized = hasAccount;
        },
      });
      const credit = page.getByRole('switch', { name: /tax credit/i });
      if (!(await credit.isChecked())) await credit.click();
      await page.getByRole('button', { name: /^Book/ }).click();
      if (answer) {
        await waitForRoute(page, 'InstantTaxCreditWebview');
        const customerArea = page.frameLocator('[data-testid="web-cst-webview"]');
        await customerArea.getByRole('button', { name: answer }).click();
      }
      await page.getByTestId('booking-infos-itc-wrapper').waitFor();
      const { details } = sandbox.state.potentials.at(-1) ?? {};
      assert.equal(details?.instant_tax_credit_interested, true);
    });
});
