/*
 * Plays through the rules for choosing people and services in massage, coaching and beauty
 * bookings. The tests start on the screen in question with a prepared basket, tap as a customer
 * would, and compare the basket of the app with the expected one through `readBasket`. The dialogs
 * matter as much as the result: a test often declines first and checks that nothing changed, then
 * agrees.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/**
 * Gives one inner list per entry of the basket: `[[]]` is an entry without services, `[]` an empty
 * basket.
 */
const readBasket = (page: Page) =>
  page.evaluate(() => {
    const { basketContent = [], proGender } = window.app?.getBasket() ?? {};
    return { booked: basketContent.map(({ prestations }) => prestations), proGender };
  });

/**
 * A string matches any part of a name here, regardless of case, because `exact` isn't set.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const tap = (page: Page, reference: string) => page.getByTestId(`prestation-${reference}`).click();

describe('the people in a booking', () => {
  it('choose the gender of the masseur, and men who want a woman accept the code of conduct', async () => {
    const { page } = await openApp({
      route: 'Categories',
      basket: { universe: 'massage', zone: 1 },
    });
    await press(page, 'Ajouter Homme');
    // The second man makes it a massage for two, which brings up the information that is closed
    // next.
    await press(page, 'Ajouter Homme');
    await page.getByLabel('Information massages duos').getByText('Fermer').click();
    await press(page, 'Enlever Homme');
    // Of the two men one is left, who has no services yet.
    assert.deepEqual((await readBasket(page)).booked, [[]]);

    // The second click lands on the first option of the dialog.
    await page.getByRole('button', { name: 'Suivant' }).dblclick();
    // The option must still be there, so the stray second click may neither have chosen it nor
    // closed the dialog.
    await press(page, /Une masseuse/);
    await page.getByLabel('Charte de bonne conduite').getByLabel('Fermer', { exact: true }).click();
    // Closing the code of conduct isn't accepting it, so the choice of a woman must not be stored.
    assert.equal((await readBasket(page)).proGender, null);

    // Lets timers of up to a second run out on the clock of the page before the button is pressed
    // again.
    await page.clock.runFor(1000);
    await press(page, 'Suivant');
    await press(page, /Une masseuse/);
    // Accepting the code leads straight to the services, and only now is the choice stored.
    await page.getByLabel('Charte de bonne conduite').getByText('Suivant').click();
    await waitForRoute(page, 'Prestations');
    assert.equal((await readBasket(page)).proGender, 'woman');
  });

  it('learn that no coach works at their address', async () => {
    const { page } = await openApp({ route: 'Categories', basket: { universe: 'sports_coaching', zone: 1 } });
    await press(page, /^Ajouter .*domicile/);
    await press(page, 'Suivant');
    await page.getByText(/pas \(encore\) disponible/).waitFor();
    // The refusal leaves no entry behind, unlike the `[[]]` of a person who is still to choose.
    assert.deepEqual((await readBasket(page)).booked, []);
  });
});

describe('the choice of services', () => {
  it('scrolls to the services of a tab', async () => {
    const { page } = await openApp({ route: 'Prestations', basket: BASKETS.beauty });
    // A handle to this very row, which can be passed into the page. The wait below ends once its
    // bottom edge is above that of the window: 790 passes in a window 800 high, 810 doesn't.
    const service = await page.getByTestId('prestation-gel_nails').elementHandle();
    await page.getByRole('tab', { name: 'Ongles en gel' }).click();
    await page.waitForFunction((row) => row && row.getBoundingClientRect().bottom < innerHeight, service);
  });

  it('asks whether a man may give a Thai massage, and refuses an eye treatment without a facial', async () => {
    const { page } = await openApp({
      route: 'Prestations',
      basket: { ...BASKETS.massage, proGender: 'woman' },
    });
    await tap(page, 'thai_massage');
    await page.getByRole('radio', { name: /90 minutes/ }).click();
    // Agreeing to a man replaces the earlier wish: "woman" becomes "dont_care" for the whole
    // booking.
    await press(page, 'Oui');
    assert.deepEqual(await readBasket(page), {
      booked: [['relaxing_massage_60', 'thai_massage_90']],
      proGender: 'dont_care',
    });

    // A second tap removes the massage again. The eye treatment is then refused for lack of a
    // facial, so only the relaxing massage is left.
    await tap(page, 'thai_massage');
    await tap(page, 'eye_care');
    await press(page, /j'ai compris/);
    assert.deepEqual((await readBasket(page)).booked, [['relaxing_massage_60']]);
  });

  it('asks before it removes a manicure, and limits the extras for nails', async () => {
    const { page } = await openApp({ route: 'Prestations', basket: BASKETS.beauty });
    await tap(page, 'hands_gel_nail_polish');
    await tap(page, 'manicure');
    // Declining keeps the manicure, so the next tap brings up the same question again. Only
    // "Retirer" removes it.
    await press(page, 'Annuler');
    await tap(page, 'manicure');
    await press(page, 'Retirer');
    await tap(page, 'french_supplement_hands');
    await tap(page, 'baby_boomer_hands');
    // The third extra exceeds the limit of two. It is missing from the basket below, while the
    // first two stay.
    await tap(page, 'french_supplement_feet');
    await page.getByText('2 Petits + maximum').waitFor();
    assert.deepEqual((await readBasket(page)).booked, [
      ['hands_gel_nail_polish', 'french_supplement_hands', 'baby_boomer_hands'],
    ]);
  });

  it('follows the same rules in the details of a service', async () => {
    const { page } = await openApp({ route: 'Prestations', basket: BASKETS.beauty });
    const openDetails = async (reference: string) => {
      // The link inside the row opens the details, whereas the other tests tap the row to add or
      // remove the service.
      await page.getByTestId(`prestation-${reference}`).getByText('Plus de détails').click();
      await waitForRoute(page, 'PrestationDetailsModal');
    };
    await openDetails('hands_gel_nail_polish');
    await press(page, 'Ajouter au panier');
    await waitForRoute(page, 'Prestations');
    // The manicure comes from the prepared basket, and the new service is added behind it.
    assert.deepEqual((await readBasket(page)).booked, [['manicure', 'hands_gel_nail_polish']]);

    await openDetails('manicure');
    await press(page, 'Retirer du panier');
    // Removing the manicure from the details has to raise a question as well, instead of taking
    // effect at once.
    await page.getByText('Retirer la manucure du panier ?').waitFor();
  });
});
