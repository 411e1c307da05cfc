/*
 * Goes through booking and cancelling with several text sizes on narrow windows, and expects
 * `findHiddenTexts` to find nothing on the way. `open` starts the app and returns its helpers with
 * an `arriveAt` that also runs `check`, so reaching a route and checking it are one step. Tests
 * call `check` themselves where the content changes after the arrival, for example when a dialog
 * opens.
 */
import assert from 'node:assert/strict';
import { after, afterEach, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { createActions } from './actions.ts';
import { BASKETS } from './baskets.ts';
import { findHiddenTexts } from './findHiddenTexts.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const open = async (textSize: number, width: number, language: 'fr' | 'en' = 'fr') => {
  const app = await openApp({
    language,
    standIns: { textSize },
    size: { width, height: 640 },
    customer: FRENCH_CUSTOMER,
  });
  const { page } = app;
  const actions = createActions(page);
  /** Tries again while the screen is opening. */
  const check = async (tries = 20): Promise<void> => {
    await page.waitForLoadState('networkidle');
    const hidden = await findHiddenTexts(page);
    // Looks up to 21 times with 250 ms in between, so a layout gets about five seconds to settle.
    // Only the last look reaches the assertion, which then lists the texts that are still hidden.
    if (hidden.length > 0 && tries > 0) return page.waitForTimeout(250).then(() => check(tries - 1));
    assert.deepEqual(hidden, [], `On ${await getRoute(page)}`);
  };
  return {
    ...app,
    ...actions,
    check,
    // Has to stay below `...actions`, whose `arriveAt` it replaces. In the other order, screens
    // would be reached without being checked.
    arriveAt: async (route: Parameters<typeof actions.arriveAt>[0]) => {
      await actions.arriveAt(route);
      await check();
    },
  };
};

it('a massage can be booked and cancelled on a small phone that doubles all texts', async () => {
  const { page, press, arriveAt, check } = await open(2, 320);
  await arriveAt('Home');
  await press('Massage');
  await press(/Rue des Martyrs/);
  await arriveAt('Categories');
  await press('Ajouter Femme');
  await press('Suivant');
  await press(/importe/);
  await arriveAt('Prestations');
  await page.getByRole('switch', { name: 'Massage prénatal' }).click();
  // The route stays the same after the switch, so no `arriveAt` would look at the changed screen.
  await check();
  await press('Suivant');
  await arriveAt('PreviousPros');
  await press('Passer');
  await arriveAt('AppointmentDay');
  await press(/Jeudi/);
  await arriveAt('AppointmentHour');
  await page.getByRole('checkbox', { name: '20:00' }).click();
  await press('Suivant');
  await press(/^Non/);
  await arriveAt('CustomerSelection');
  await press('Suivant');
  await arriveAt('Recap');
  await press(/^Réserver/);
  await arriveAt('BookingShow');
  await press('Annuler ma session');
  await page.getByRole('dialog').waitFor();
  await check();
});

it('suggested addresses do not cover what the customer types', async () => {
  const { page, arriveAt } = await open(2, 320);
  await page.evaluate(() => window.app?.open('LocationSelection'));
  await arriveAt('LocationSelection');
  const field = page.getByRole('textbox');
  await field.fill('12 rue');
  const list = await page.getByTestId('woosmap-listbox').boundingBox();
  const typed = await field.boundingBox();
  // Positions grow downwards: for a field at 100 that is 60 high, the list may start at 160 or
  // lower.
  assert.ok(list && typed && list.y >= typed.y + typed.height, `${list?.y} is above the end of the field`);
});

/**
 * Pairs of a route and the key of its basket. The last pair matters beyond the loop, because the
 * test goes on from that screen and chooses a day there.
 */
const STEPS = [
  ['CleaningPrestations', 'regularCleaning'],
  ['CleaningFrequency', 'regularCleaning'],
  ['CleaningDuration', 'regularCleaning'],
  ['CleaningOptions', 'regularCleaning'],
  ['AppointmentHour', 'regularCleaning'],
  ['Recap', 'regularCleaning'],
  ['ChildcareActivities', 'babysitting'],
  ['ChildcareRecurrentAppointmentSchedules', 'regularChildcare'],
  ['ChildcareSpotAppointment', 'babysitting'],
] as const;

for (const [width, textSize, language] of [
  [320, 1, 'fr'],
  [360, 1, 'fr'],
  [360, 1.3, 'fr'],
  [320, 2, 'fr'],
  [320, 2, 'en'],
] as const)
  it(`cleaning and childcare can be booked and cancelled at ${width} points with texts of size ${textSize} in ${language}`, async () => {
    const { page, sandbox, press, arriveAt, check } = await open(textSize, width, language);
    for (const [route, basket] of STEPS) {
      await page.evaluate(
        ([name, choices]) => {
          // The basket is filled first, so the screen already finds its choices when it opens.
          window.app?.fillBasket(choices, '2027-03-05 10:00:00');
          window.app?.open(name);
        },
        [route, { duration: null, ...BASKETS[basket] }] as const,
      );
      await arriveAt(route);
    }
    await press(/10 (Mars|March)/);
    await page.getByLabel(/Heure de début|Start time/).waitFor();
    await check();

    // `findBooking` runs in the test's process, and only its result is passed to the page as the
    // route's parameters.
    await page.evaluate(
      (booking) => window.app?.open('BookingShow', booking),
      findBooking(sandbox, 'cleaning'),
    );
    await press(/^(Annuler une ou toutes|Cancel one or all)/);
    await page.getByRole('dialog').waitFor();
    await check();
  });
