import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, openApp, readCalls } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

/** The basket tells some things twice: open, and in one row. */
const see = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first().waitFor();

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

describe('the basket under a step', () => {
  it('holds back what is out of sight, and is opened and closed without a drag', async () => {
    const { page, errors } = await openBasket();
    const address = page.getByRole('button', { name: /Rue des Martyrs/ });
    const next = page.getByRole('button', { name: 'Next' });
    await address.waitFor();
    assert.equal(await next.count(), 1);
    assert.equal((await readCalls(page)).at(-1), 'analytics track');

    await press(page, 'Open basket');
    await address.waitFor({ state: 'hidden' });
    await press(page, 'Next');
    assert.deepEqual(errors, []);
  });

  it('follows each choice on the step', async () => {
    const { page } = await openApp({ language: 'en', route: 'Prestations', basket: BASKETS.beauty });
    await see(page, '1 service, ');
    await page.getByTestId('prestation-pedicure').click();
    await see(page, '2 services, ');
  });
});

it('has the prices of the club as soon as the customer wants to join it', async () => {
  const { page } = await openBasket();
  await page.getByRole('switch', { name: 'Tolvik Club' }).click();
  await see(page, '€56.50');
});

describe('a code', () => {
  it('says why it is refused, and changes nothing', async () => {
    const { page } = await openBasket();
    await enterCode(page, 'SUMMER');
    await page.getByText('This code has expired').waitFor();
    await see(page, '€75.00');
  });

  it('changes nothing without a network', async () => {
    const { page } = await openBasket();
    await page.context().setOffline(true);
    await enterCode(page, 'WELCOME10');
    await page.getByText(/^Network error/).waitFor();
    assert.equal(await page.evaluate(() => window.app?.getBasket().promotion.code), '');
  });

  it('lowers the price', async () => {
    const { page } = await openBasket();
    await enterCode(page, 'WELCOME10');
    await page.getByText('Code WELCOME10 successfully applied').waitFor();
    await see(page, '€65.00');
  });
});
