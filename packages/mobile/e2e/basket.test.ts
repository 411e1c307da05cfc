import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { BASKETS, MASSAGE_RECAP } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

/** The basket shows some texts twice: when it is open, and in the row that stays visible when it is closed. */
const waitForText = (page: Page, text: string) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

const countOpenings = (page: Page) =>
  page.evaluate(
    () => window.standIns?.calls.filter(({ args }) => JSON.stringify(args).includes('OpenBasket')).length,
  );

const openBasket = async () => {
  const app = await openApp({ language: 'en', route: 'Prestations', basket: BASKETS.massage });
  await press(app.page, /^€75.00/);
  await app.page.getByRole('button', { name: 'Open basket' }).waitFor();
  return app;
};

const enterCode = async (page: Page, code: string) => {
  await press(page, 'Add a discount code');
  await page.keyboard.type(code);
  await page.keyboard.press('Enter');
};

describe('the basket at the bottom of a step', () => {
  it('opens and closes with a button, and hides its closed part from screen readers', async () => {
    const { page, errors } = await openBasket();
    const address = page.getByRole('button', { name: /Rue des Martyrs/ });
    const next = page.getByRole('button', { name: 'Next' });
    await address.waitFor();
    assert.equal(await next.count(), 1);
    // The switch in the basket. The screen behind it has another one, which must be hidden.
    assert.equal(await page.getByRole('switch', { name: 'Tolvik Club' }).count(), 1);
    assert.equal(await countOpenings(page), 1);

    await press(page, 'Open basket');
    await address.waitFor({ state: 'hidden' });
    await press(page, 'Next');
    assert.equal(await countOpenings(page), 1);
    assert.deepEqual(errors, []);
    const logged = await page.consoleMessages();
    assert.deepEqual(
      logged.flatMap((message) => (message.type() === 'error' ? message.text() : [])),
      [],
    );
  });

  it('updates with each choice on the step', async () => {
    const { page } = await openApp({ language: 'en', route: 'Prestations', basket: BASKETS.beauty });
    await waitForText(page, '1 service, ');
    await page.getByTestId('prestation-pedicure').click();
    await waitForText(page, '2 services, ');
  });
});

it('shows member prices as soon as the customer switches the club on', async () => {
  const { page } = await openBasket();
  await page.getByRole('switch', { name: 'Tolvik Club' }).click();
  await waitForText(page, '€56.50');
  await press(page, 'Open basket');
  // The row that stays visible when the basket is closed.
  await page.getByRole('button', { name: /^€56.50/ }).waitFor();
});

describe('a promotion code', () => {
  it('that is refused shows the reason and leaves the price unchanged', async () => {
    const { page } = await openBasket();
    await enterCode(page, 'SUMMER');
    await page.getByText('This code has expired').waitFor();
    await waitForText(page, '€75.00');
  });

  it('that was refused is checked again without moving the notes that the customer types', async () => {
    const refused = { success: false, code: 'SUMMER', message: 'This code has expired', amount: 0 };
    let respond = () => {};
    const { page } = await openApp({
      language: 'en',
      customer: FRENCH_CUSTOMER,
      ...MASSAGE_RECAP,
      basket: {
        ...MASSAGE_RECAP.basket,
        promotion: { ...refused, relative: false, calculation_type: 'fixed' },
      },
      prepare: (sandbox) => {
        respond = sandbox.holdResponse('POST /promotions/check');
      },
    });
    const notes = page.getByLabel(/Specify your preferences/);
    const getTop = () => notes.evaluate((field) => Math.round(field.getBoundingClientRect().top));
    await notes.evaluate((field) => field.scrollIntoView({ block: 'start' }));
    await notes.fill('My neck');
    const before = await getTop();
    respond();
    await page.getByText(refused.message).waitFor();
    await page.waitForTimeout(500);
    assert.equal(await getTop(), before);
  });

  it('is not applied without a network', async () => {
    const { page } = await openBasket();
    await page.context().setOffline(true);
    await enterCode(page, 'WELCOME10');
    await page.getByText(/^Network error/).waitFor();
    assert.equal(await page.evaluate(() => window.app?.getBasket().promotion.code), '');
  });

  it('reduces the price', async () => {
    const { page } = await openBasket();
    await enterCode(page, 'WELCOME10');
    await page.getByText('Code WELCOME10 successfully applied').waitFor();
    await waitForText(page, '€65.00');
  });

  it('that has expired before the recap opens is refused once, and the basket can be booked without it', async () => {
    const expired = {
      success: true,
      code: 'SUMMER',
      message: '',
      amount: 1500,
      relative: false,
      calculation_type: 'fixed',
    } as const;
    const { page, sandbox } = await openApp({
      language: 'en',
      customer: FRENCH_CUSTOMER,
      ...MASSAGE_RECAP,
      basket: { ...MASSAGE_RECAP.basket, promotion: expired },
      prepare: ({ mockResponse }) => {
        const body = { errors: ['This code has expired'] };
        mockResponse('POST /customer/potentials/validate', { status: 422, body, times: 1 });
      },
    });
    await page.getByText('This code has expired').first().waitFor();
    await press(page, 'Book');
    await waitForRoute(page, 'BookingShow');
    assert.equal(sandbox.state.potentials.at(-1)?.details.promotion, undefined);
  });

  it('is not applied to another booking that the customer starts during the check', async () => {
    const { page, sandbox } = await openApp({ language: 'en', customer: FRENCH_CUSTOMER, ...MASSAGE_RECAP });
    const respond = sandbox.holdResponse('POST /promotions/check');
    await enterCode(page, 'SPRING20');
    await press(page, 'Tolvik');
    await waitForRoute(page, 'Home');
    await press(page, /^Beauty$/);
    await waitForRoute(page, 'LocationSelection');
    const response = page.waitForResponse(/promotions.check$/);
    respond();
    await (await response).finished();
    await page.waitForTimeout(300);
    assert.equal(await page.evaluate(() => window.app?.getBasket().promotion.code), '');
  });

  for (const [code, sent, total] of [
    ['SPRING20', 'SPRING20', 4520],
    ['SUMMER', '', 5650],
  ] as const) {
    it(`${code} is ${sent ? 'sent' : 'not sent'} with the booking`, async () => {
      const { page, sandbox } = await openApp({
        language: 'en',
        customer: FRENCH_CUSTOMER,
        ...MASSAGE_RECAP,
      });
      await enterCode(page, code);
      await page.getByText(/successfully applied|has expired/).waitFor();
      await press(page, 'Book');
      await waitForRoute(page, 'BookingShow');
      const booked = sandbox.requests.find(
        ({ method, path }) => method === 'POST' && path === '/customer/potentials',
      );
      assert.partialDeepStrictEqual(booked?.body, { potential: { promo_code: sent, total_price: total } });
    });
  }
});
