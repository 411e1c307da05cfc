/*
 * Checks how the basket of a cleaning follows the customer when they go back, change an answer or
 * sign in halfway. The tests move forward through the screens, return with goBackTo, and compare
 * snapshots from readBasket, which reads the app's own state in the page. What they establish is
 * which earlier answers survive a change of service, address or pro, and which have to be given
 * again. The last tests do the same for a customer without an account, whose basket must outlive
 * the sign-in.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { createActions } from './actions.ts';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/**
 * Presses the back button until the route is reached. The route has to be behind the current
 * screen, as nothing else ends the loop except a failing step.
 */
const goBackTo = async (page: Page, route: ScreenName) => {
  while ((await getRoute(page)) !== route) {
    const left = await getRoute(page);
    await createActions(page).press('Retour');
    // The press only starts the navigation. Without this wait, the loop could read the old route
    // again and press once too often, going past the target.
    await page.waitForFunction((name) => window.app?.getRoute() !== name, left);
  }
};

/**
 * The function runs in the page and its result is serialised, so it returns plain values only.
 * Each pro becomes a short text such as "only Fatou" or "except Fatou", which shows both the
 * choice and its direction.
 */
const readBasket = (page: Page) =>
  page.evaluate(() => {
    const basket = window.app?.getBasket();
    return {
      cleaning: basket?.cleaningPrestation?.reference,
      options: basket?.cleaningPrestationOptions?.map(({ reference }) => reference),
      duration: basket?.duration,
      recurrence: basket?.weekly_recurrence,
      hasPets: basket?.hasPets,
      zone: basket?.zone,
      pros: basket?.proChoices.map(({ pro, value }) => `${value} ${pro.first_name}`),
    };
  });

describe('a cleaning', () => {
  it('keeps the choices that are still valid when the customer goes back and changes others', async () => {
    const { page, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    const { press, choose, tick, goOnTo } = createActions(page);
    await press(/^Ménage$/);
    await press(/Rue des Martyrs/);
    await waitForRoute(page, 'CleaningPrestations');
    await tick(/Ménage ponctuel/);
    await goOnTo('CleaningDuration');
    await choose('8h');
    await goOnTo('CleaningOptions');
    await tick(/Réfrigérateur et four/);
    await tick(/Repassage/);
    await goOnTo('CleaningAnimals');
    await choose('Non, aucun');
    await goOnTo('PreviousPros');
    assert.deepEqual(await readBasket(page), {
      cleaning: 'spot_house_cleaning',
      options: ['fridge_and_oven', 'ironing'],
      duration: 480,
      recurrence: 0,
      hasPets: false,
      zone: 1,
      pros: [],
    });

    await goBackTo(page, 'CleaningPrestations');
    await tick(/Ménage régulier/);
    await goOnTo('CleaningFrequency');
    await choose('1 fois toutes les deux semaines');
    await goOnTo('CleaningDuration');
    // Eight hours was valid for a single cleaning but not for a regular one, so the duration is
    // cleared and has to be chosen again. Of the two options, only ironing remains, and the answer
    // about pets is kept.
    await page.getByRole('button', { name: 'Suivant', disabled: true }).waitFor();
    await choose('2h30');
    await goOnTo('CleaningOptions');
    await page.getByRole('checkbox', { name: /Repassage/, checked: true }).waitFor();
    const regular = {
      cleaning: 'recurring_house_cleaning',
      options: ['ironing'],
      duration: 150,
      recurrence: 0.5,
      hasPets: false,
      zone: 1,
      pros: [],
    };
    assert.deepEqual(await readBasket(page), regular);

    await goBackTo(page, 'LocationSelection');
    // This address is in the same zone, so the basket must come back exactly as it was.
    await press(/Rue de la Paroisse/);
    await waitForRoute(page, 'CleaningPrestations');
    assert.deepEqual(await readBasket(page), regular);

    await goBackTo(page, 'LocationSelection');
    await page.getByRole('textbox').fill('4 Rue de la République Mont');
    await page.getByText(/Montreuil/).click();
    await goOnTo('CleaningPrestations');
    // Montreuil is in zone 2. The kind of cleaning stays selected, but the duration and the
    // frequency are reset to null and have to be chosen again.
    await page.getByRole('checkbox', { name: /Ménage régulier/, checked: true }).waitFor();
    const { zone, duration, recurrence } = await readBasket(page);
    assert.deepEqual({ zone, duration, recurrence }, { zone: 2, duration: null, recurrence: null });
    assert.deepEqual(errors, []);
  });

  it('can be continued before its options have loaded, which then get the right prices', async () => {
    // A placeholder until prepare runs and stores the real function, which lets the held response
    // go.
    let respond = () => {};
    const { page } = await openApp({
      customer: FRENCH_CUSTOMER,
      route: 'CleaningPrestations',
      basket: { universe: 'cleaning', zone: 1 },
      // The first request is for the regular cleaning, which is chosen by default.
      prepare: (sandbox) => {
        respond = sandbox.holdResponse('GET /customer/options');
      },
    });
    const { tick, choose, goOnTo } = createActions(page);
    await tick(/Ménage ponctuel/);
    await goOnTo('CleaningDuration');
    await choose('2h');
    await goOnTo('CleaningOptions');
    // Only the first response is held, so the options of the single cleaning load normally and can
    // be ticked.
    await tick(/Réfrigérateur et four/);
    await tick(/Repassage/);

    await goBackTo(page, 'CleaningPrestations');
    await tick(/Ménage régulier/);
    await goOnTo('CleaningFrequency');
    await choose('1 fois par semaine');
    // No duration is chosen here: unlike eight hours, two hours is also valid for a regular
    // cleaning and is kept.
    await goOnTo('CleaningDuration');
    await goOnTo('CleaningOptions');
    // The spinner proves that the options of the regular cleaning are still missing when the
    // customer goes on.
    await page.getByRole('progressbar').first().waitFor();
    await goOnTo('CleaningAnimals');
    respond();
    // The late answer changes the basket without any navigation, so the test polls until the two
    // options have become one.
    await page.waitForFunction(() => window.app?.getBasket().cleaningPrestationOptions?.length === 1);
    assert.deepEqual((await readBasket(page)).options, ['ironing']);
  });

  it('asks for the chosen pros, and excludes removed ones', async () => {
    const { page } = await openApp({ customer: FRENCH_CUSTOMER });
    const { press, tick } = createActions(page);
    await press(/^Ménage$/);
    await press(/Rue des Martyrs/);
    await waitForRoute(page, 'CleaningPrestations');
    // Opens the screen directly on top of CleaningPrestations, which is why the back button leads
    // there at the end.
    await page.evaluate(() => window.app?.open('PreviousPros'));
    const remove = async (name: string) => {
      await page.getByRole('group', { name }).getByText('Retirer définitivement').click();
      await page.getByRole('dialog', { name }).getByRole('button', { name: 'Retirer' }).click();
    };
    const readPros = async () => (await readBasket(page)).pros;

    await tick('Fatou');
    await tick('Sofia');
    assert.deepEqual(await readPros(), ['only Fatou', 'only Sofia']);
    await remove('Fatou');
    // Leaving the choice to the app drops the preference for Sofia, but the removal of Fatou is
    // permanent and stays as an exclusion.
    await press(/laisser Tolvik choisir/);
    await waitForRoute(page, 'AppointmentCleaningCalendar');
    assert.deepEqual(await readPros(), ['except Fatou']);

    await goBackTo(page, 'PreviousPros');
    await remove('Sofia');
    // Removing Sofia moves on without another press. The way back then skips PreviousPros.
    await waitForRoute(page, 'AppointmentCleaningCalendar');
    await press('Retour');
    await waitForRoute(page, 'CleaningPrestations');
  });
});

describe('a customer without an account', () => {
  it('can sign in during the search for pros, and book for somebody else', async () => {
    const { page } = await openApp({ route: 'AppointmentHour', basket: BASKETS.regularCleaning });
    const { press, choose, goOnTo, signIn } = createActions(page);
    // The search is opened on top of AppointmentHour, so that there is an earlier screen to return
    // to after signing in.
    await page.evaluate(() => window.app?.open('SearchPros'));
    await press('Me connecter');
    await signIn();
    await waitForRoute(page, 'CustomerSelection');

    await choose("C'est pour un proche");
    // Switching back and forth checks that the empty fields for a relative no longer block the
    // next step once the booking is for the customer.
    await choose("C'est pour moi");
    await page.getByRole('button', { name: 'Suivant', disabled: false }).waitFor();
    await choose("C'est pour un proche");
    await choose('Monsieur');
    await page.getByRole('textbox', { name: 'Prénom' }).fill('Paul');
    await page.getByRole('textbox', { name: 'Nom', exact: true }).fill('Laurent');
    await page.getByRole('textbox', { name: 'Téléphone' }).fill('06 12 34 56 78');
    await goOnTo('Recap');
    const basket = await page.evaluate(() => window.app?.getBasket());
    // The phone number was typed in the national format. The basket holds the international one,
    // with +33 in place of the first zero.
    assert.deepEqual(basket?.customer, {
      salutation: 'M.',
      first_name: 'Paul',
      last_name: 'Laurent',
      phone: '+33 6 12 34 56 78',
    });
    assert.equal(basket?.isBookingForSelf, false);

    await goBackTo(page, 'AppointmentHour');
  });

  it('is asked to sign up when the search for pros ends', async () => {
    const { page } = await openApp({ route: 'SearchPros', basket: BASKETS.regularCleaning });
    await waitForRoute(page, 'SignupChoice');
    // Going back leads to the home screen. Returning to the search would only end in the same
    // question again.
    await createActions(page).press('Retour');
    await waitForRoute(page, 'Home');
  });
});
