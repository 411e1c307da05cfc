import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', { name, exact: true }).click();
const tick = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name }).click();

const goOnTo = async (page: Page, route: ScreenName) => {
  await press(page, 'Suivant');
  await waitForRoute(page, route);
};

const goBackTo = async (page: Page, route: ScreenName) => {
  while ((await getRoute(page)) !== route) {
    const left = await getRoute(page);
    await press(page, 'Retour');
    await page.waitForFunction((name) => window.app?.getRoute() !== name, left);
  }
};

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
  it('keeps what still fits when the customer thinks again', async () => {
    const { page, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    await press(page, /^Ménage$/);
    await press(page, /Rue des Martyrs/);
    await waitForRoute(page, 'CleaningPrestations');
    await tick(page, /Ménage ponctuel/);
    await goOnTo(page, 'CleaningDuration');
    await choose(page, '8h');
    await goOnTo(page, 'CleaningOptions');
    await tick(page, /Réfrigérateur et four/);
    await tick(page, /Repassage/);
    await goOnTo(page, 'CleaningAnimals');
    await choose(page, 'Non, aucun');
    await goOnTo(page, 'PreviousPros');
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
    await tick(page, /Ménage régulier/);
    await goOnTo(page, 'CleaningFrequency');
    await choose(page, '1 fois toutes les deux semaines');
    await goOnTo(page, 'CleaningDuration');
    await page.getByRole('button', { name: 'Suivant', disabled: true }).waitFor();
    await choose(page, '2h30');
    await goOnTo(page, 'CleaningOptions');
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
    await press(page, /Rue de la Paroisse/);
    await waitForRoute(page, 'CleaningPrestations');
    assert.deepEqual(await readBasket(page), regular);

    await goBackTo(page, 'LocationSelection');
    await page.getByRole('textbox').fill('4 Rue de la République Mont');
    await page.getByText(/Montreuil/).click();
    await goOnTo(page, 'CleaningPrestations');
    await page.getByRole('checkbox', { name: /Ménage régulier/, checked: true }).waitFor();
    const { zone, duration, recurrence } = await readBasket(page);
    assert.deepEqual({ zone, duration, recurrence }, { zone: 2, duration: null, recurrence: null });
    assert.deepEqual(errors, []);
  });

  it('asks for the pros whom the customer likes, and never again for others', async () => {
    const { page } = await openApp({ customer: FRENCH_CUSTOMER });
    await press(page, /^Ménage$/);
    await press(page, /Rue des Martyrs/);
    await waitForRoute(page, 'CleaningPrestations');
    await page.evaluate(() => window.app?.open('PreviousPros'));
    const remove = async (name: string) => {
      await page.getByRole('group', { name }).getByText('Retirer définitivement').click();
      await page.getByRole('dialog', { name }).getByRole('button', { name: 'Retirer' }).click();
    };
    const readPros = async () => (await readBasket(page)).pros;

    await tick(page, 'Fatou');
    await tick(page, 'Sofia');
    assert.deepEqual(await readPros(), ['only Fatou', 'only Sofia']);
    await remove('Fatou');
    await press(page, /laisser Tolvik choisir/);
    await waitForRoute(page, 'AppointmentCleaningCalendar');
    assert.deepEqual(await readPros(), ['except Fatou']);

    await goBackTo(page, 'PreviousPros');
    await remove('Sofia');
    await waitForRoute(page, 'AppointmentCleaningCalendar');
    await press(page, 'Retour');
    await waitForRoute(page, 'CleaningPrestations');
  });
});

describe('whoever books without an account', () => {
  it('signs in during the search for pros, and says whom the cleaning is for', async () => {
    const { page } = await openApp({ route: 'AppointmentHour', basket: BASKETS.regularCleaning });
    await page.evaluate(() => window.app?.open('SearchPros'));
    await press(page, 'Me connecter');
    await page.getByLabel('Email').fill(FRENCH_CUSTOMER.email);
    await page.getByLabel('Mot de passe').fill(FRENCH_CUSTOMER.password);
    await page.getByLabel('Mot de passe').press('Enter');
    await waitForRoute(page, 'CustomerSelection');

    await choose(page, "C'est pour un proche");
    await choose(page, 'Monsieur');
    await page.getByRole('textbox', { name: 'Prénom' }).fill('Paul');
    await page.getByRole('textbox', { name: 'Nom', exact: true }).fill('Laurent');
    await page.getByRole('textbox', { name: 'Téléphone' }).fill('06 12 34 56 78');
    await goOnTo(page, 'Recap');
    const customer = await page.evaluate(() => window.app?.getBasket().customer);
    assert.deepEqual(customer, {
      salutation: 'M.',
      first_name: 'Paul',
      last_name: 'Laurent',
      phone: '+33 6 12 34 56 78',
    });

    await goBackTo(page, 'AppointmentHour');
  });

  it('is asked for one once the pros are found', async () => {
    const { page } = await openApp({ route: 'SearchPros', basket: BASKETS.regularCleaning });
    await waitForRoute(page, 'SignupChoice');
    await press(page, 'Retour');
    await waitForRoute(page, 'Home');
  });
});
