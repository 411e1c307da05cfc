/*
 * Checks the layout in two ways: large screens must be laid out on phones as in a browser, and a
 * screen with tabs must not shift while it opens. The first test goes through several screens in
 * one app and expects an empty list of differences for each. The second lets the browser report
 * any shift.
 */
import assert from 'node:assert/strict';
import { after, afterEach, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { BASKETS } from './baskets.ts';
import { findPhoneDifferences } from './findPhoneDifferences.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const SCREENS = [
  ['Home', 'Prochaine session'],
  ['BookingShow', 'Préparer ma session'],
  ['CelebrationOrder', 'Voir ma réservation'],
  ['Recap', "Conditions d'annulation"],
] as const;

it('phones lay out large screens as browsers do', async () => {
  const { page, sandbox } = await openApp({
    customer: FRENCH_CUSTOMER,
    basket: BASKETS.massage,
    appointment: '2027-03-05 10:00:00',
  });
  const booking = findBooking(sandbox, 'haircut', ['proAccepts']);
  /** Tries again while the screen is opening. */
  const findDifferences = async (tries = 20): Promise<string[]> => {
    const differences = await findPhoneDifferences(page);
    if (differences.length === 0 || tries === 0) return differences;
    return page.waitForTimeout(250).then(() => findDifferences(tries - 1));
  };
  for (const [route, text] of SCREENS) {
    await page.evaluate(([name, params]) => window.app?.open(name, params), [route, booking] as const);
    await page.getByText(text).filter({ visible: true }).first().waitFor();
    assert.deepEqual(await findDifferences(), [], `On ${route}`);
  }
});

it('a screen with tabs does not move when it opens', async () => {
  const { page } = await openApp({ customer: FRENCH_CUSTOMER });
  // The sections of the home screen move while they load.
  await page.waitForLoadState('networkidle');
  await page.evaluate(() => {
    // Starts observing just before the screen opens, so earlier shifts don't count. The title
    // carries the result out of the page.
    new PerformanceObserver(() => {
      document.title = 'Moved';
    }).observe({ type: 'layout-shift' });
    window.app?.open('AdministrativeDocuments');
  });
  await page.getByText('2026 - Fatou').waitFor();
  assert.notEqual(await page.title(), 'Moved');
});
