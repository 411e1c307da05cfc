/*
 * Drives the app in a browser through three complete bookings, a cleaning, massages and a haircut,
 * and compares what the sandbox stored with the choices made on screen. openHome opens an app and
 * merges its page, the shared actions and two local helpers into one object, which each test
 * destructures. A test walks through the screens of its service, calls chooseTime on the hour
 * screen and ends with book, which returns the details to check. The presses follow the order of
 * the screens, so a screen that moves in the app has to move here too.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/**
 * The default applies only when the argument is left out. openHome({}) passes an object without a
 * customer, which is how the haircut test starts signed out.
 */
const openHome = async (options: Parameters<typeof openApp>[0] = { customer: FRENCH_CUSTOMER }) => {
  const app = await openApp(options);
  const actions = createActions(app.page);
  return {
    ...app,
    ...actions,
    /** Selects ten o'clock, and no alternative times. */
    chooseTime: async () => {
      await actions.tick('10:00');
      await actions.press('Suivant');
      await actions.press('Non, continuer');
    },
    book: async () => {
      await actions.arriveAt('CustomerSelection');
      // Must be called when the next screen is CustomerSelection, since it waits for that route
      // first.
      await actions.goOnTo('Recap');
      await app.page.getByLabel(/^Précisez/).fill('Sonnez deux fois');
      await actions.press(/^Réserver/);
      await actions.arriveAt('BookingShow');
      assert.deepEqual(app.errors, []);
      // Reads the last potential in the list. Without one the result is undefined, hence the
      // "details?." in the tests, whose assertions then fail with a readable difference.
      return app.sandbox.state.potentials.at(-1)?.details;
    },
  };
};

describe('a booking from the home tab to the confirmation', () => {
  it('of a weekly cleaning', async () => {
    const { page, press, choose, tick, goOnTo, arriveAt, chooseTime, book } = await openHome();
    await press('Ménage');
    await press(/Rue des Martyrs/);
    await arriveAt('CleaningPrestations');
    await tick(/Ménage régulier/);
    await goOnTo('CleaningFrequency');
    await choose('1 fois par semaine');
    await goOnTo('CleaningDuration');
    await choose('2h30');
    await goOnTo('CleaningOptions');
    await tick(/Repassage/);
    await goOnTo('CleaningAnimals');
    await choose('Non, aucun');
    await goOnTo('PreviousPros');
    await press(/laisser Tolvik choisir/);
    await arriveAt('AppointmentCleaningCalendar');
    await page.getByRole('button', { name: /Mercredi 10 Mars/ }).click();
    await goOnTo('AppointmentHour');
    await chooseTime();
    const details = await book();
    // One inner list per person, holding that person's services. The massages for two people give
    // two lists instead.
    assert.deepEqual(details?.prestations, [['recurring_house_cleaning', 'ironing']]);
    assert.equal(details?.weekly_recurrence, 1);
    // The choice "2h30" is stored in minutes: 2 × 60 + 30 = 150.
    assert.equal(details?.duration, 150);
    assert.equal(details?.appointment, '2027-03-10 10:00:00');
    assert.equal(details?.comments, 'Sonnez deux fois');
    assert.equal(details?.instant_tax_credit_interested, false);
  });

  it('of massages for two people', async () => {
    const { page, press, choose, add, goOnTo, arriveAt, chooseTime, book } = await openHome();
    await press('Massage');
    await press(/Rue des Martyrs/);
    await arriveAt('Categories');
    await press('Ajouter Femme');
    await press('Ajouter Homme');
    await page.getByLabel('Information massages duos').getByText('Fermer').click();
    await press('Suivant');
    await press("Peu m'importe");
    await arriveAt('Prestations');
    await add('Massage sportif');
    await choose(/60 minutes/);
    await press('Suivant');
    // Wait for the man's list before adding, or the next service could still be added to the
    // woman's.
    await page.getByText('Vos services homme').waitFor();
    await add('Massage profond');
    await choose(/60 minutes/);
    await goOnTo('PreviousPros');
    await press(/laisser Tolvik choisir/);
    await arriveAt('AppointmentDay');
    await press(/^Vendredi/);
    await arriveAt('AppointmentHour');
    await chooseTime();
    const details = await book();
    assert.deepEqual(details?.prestations, [['sports_massage_60'], ['deep_tissue_massage_man_60']]);
  });

  it('of a haircut, with a sign-in on the way', async () => {
    const { page, press, add, signInInstead, arriveAt, chooseTime, book } = await openHome({});
    await press('Coiffure');
    await page.getByRole('textbox').fill('12 Rue des Martyrs');
    await page
      .getByText(/Rue des Martyrs/)
      .first()
      .click();
    await press('Suivant');
    await arriveAt('Categories');
    await press('Ajouter Femme');
    await press('Suivant');
    await arriveAt('Prestations');
    await add('Coupe et brushing');
    await add('Shampooing');
    await press('Suivant');
    await arriveAt('AppointmentDay');
    await press(/^Vendredi/);
    await arriveAt('AppointmentHour');
    await chooseTime();
    await arriveAt('SignupChoice');
    await signInInstead();
    await arriveAt('PreviousPros');
    await press(/laisser Tolvik choisir/);
    const details = await book();
    assert.deepEqual(details?.prestations, [['woman_cut', 'woman_shampoo']]);
  });
});
