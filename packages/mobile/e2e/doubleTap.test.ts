import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Locator } from 'playwright-core';
import { BASKETS, MASSAGE_RECAP } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/** Slow enough for the next screen to appear between the two taps. */
const doubleTap = async (button: Locator) => {
  const page = button.page();
  const { x, y, width, height } = (await button.boundingBox()) ?? assert.fail('The button is not drawn');
  await page.mouse.move(x + width / 2, y + height / 2);
  for (const clickCount of [1, 2]) {
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
    await page.waitForTimeout(300);
  }
};

describe('a double tap', () => {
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
    await doubleTap(refuse);
    assert.equal(await getRoute(page), 'Recap');
    assert.equal(sandbox.state.potentials.length, before);

    await book.click();
    await waitForRoute(page, 'BookingShow');
  });

  it('takes one step forward, and one back', async () => {
    const { page } = await openApp({ route: 'CleaningDuration', basket: BASKETS.regularCleaning });
    await doubleTap(page.getByRole('button', { name: 'Suivant' }));
    assert.equal(await getRoute(page), 'CleaningOptions');
    await doubleTap(page.getByRole('button', { name: 'Retour' }));
    assert.equal(await getRoute(page), 'CleaningDuration');
  });
});
