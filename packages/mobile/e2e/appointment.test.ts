import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { setClock } from '@tolvik/sandbox/clock';
import { toProAccount } from '@tolvik/sandbox/pros';
import { findPro } from '@tolvik/sandbox/records/pros';
import type { Page } from 'playwright-core';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp, waitForRoute } from './openApp.ts';

/** Already Tuesday in France, still Monday on the phone. */
const AFTER_MIDNIGHT = '2027-03-01T23:30:00Z';

afterEach(closeApps);
after(closeBrowser);

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).click();
const tap = (page: Page, hour: string) =>
  page.getByRole('checkbox', { name: new RegExp(`^${hour}`) }).click();

/** Leaves the app and returns at the given time. */
const returnAt = async (page: Page, time: string) => {
  const setVisibility = (state: string) =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await setVisibility('hidden');
  setClock(new Date(time));
  await page.clock.setSystemTime(time);
  await setVisibility('visible');
};

/** The chosen times, in the time zone of the booking. */
const readTimes = (page: Page) =>
  page.evaluate(() => {
    const { primary, secondary = [] } = window.app?.getBasket().appointment ?? {};
    return [primary, ...secondary].map((time) => time?.format('YYYY-MM-DD HH:mm'));
  });

describe('a new booking', () => {
  it('of a cleaning uses the dates of the country, and needs no account', async () => {
    const { page, errors } = await openApp({
      time: AFTER_MIDNIGHT,
      route: 'AppointmentCleaningCalendar',
      basket: { ...BASKETS.regularCleaning, weekly_recurrence: 1 },
    });
    await page.getByTestId('native.calendar.day_2027-03-04').click();
    await page.getByText('puis tous les jeudis.').waitFor();
    await press(page, 'Suivant');
    await tap(page, '09:30');
    await press(page, 'Suivant');
    await press(page, 'Non, continuer');
    await waitForRoute(page, 'SearchPros');
    assert.deepEqual(await readTimes(page), ['2027-03-04 09:30']);
    assert.deepEqual(errors, []);
  });

  it('of a massage offers the times of the chosen pro, on several days', async () => {
    const mei = findPro('pro_mei');
    assert.ok(mei);
    const choice = { id: mei.id, value: 'only', source: 'previous_pro' } as const;
    const { page } = await openApp({
      time: AFTER_MIDNIGHT,
      customer: FRENCH_CUSTOMER,
      route: 'AppointmentDay',
      basket: BASKETS.massage,
    });
    // The calendar depends on the marketplace's clock, which `openApp` has just set.
    const pro = toProAccount(mei);
    await page.evaluate((proChoices) => window.app?.fillBasket({ proChoices }), [{ ...choice, pro }]);

    await press(page, /^Lundi/);
    await press(page, 'Non, revenir');
    await press(page, /^Demain.*Mei/);
    await page.getByText('Mei est à côté').waitFor();
    await tap(page, '13:00');
    await press(page, 'Ajouter un jour en plus');
    await press(page, /^Samedi/);
    await tap(page, '20:00');
    await page.getByRole('radio', { name: /^Demain/ }).click();
    await page.getByRole('checkbox', { name: /^13:00/, checked: true }).waitFor();
    await press(page, 'Suivant');
    await waitForRoute(page, 'CustomerSelection');
    assert.deepEqual(await readTimes(page), ['2027-03-03 13:00', '2027-03-06 20:00']);

    // Each screen is in the stack once, although the customer went back and forth.
    for (const route of ['AppointmentHour', 'AppointmentDay', 'Home'] as const) {
      await press(page, 'Retour');
      await waitForRoute(page, route);
    }
  });

  it('offers no times that have passed when the customer returns the next day', async () => {
    const { page } = await openApp({
      time: '2027-03-01T19:00:00Z',
      customer: FRENCH_CUSTOMER,
      route: 'AppointmentDay',
      basket: BASKETS.massage,
    });
    await press(page, /^Demain/);
    await tap(page, '10:00');
    await press(page, 'Suivant');
    await press(page, 'Non, continuer');
    await waitForRoute(page, 'CustomerSelection');
    await press(page, 'Suivant');
    await waitForRoute(page, 'Recap');

    await returnAt(page, '2027-03-02T14:00:00Z');
    await press(page, 'Réserver ma session');
    await page.getByText('Ce rendez-vous est trop proche').waitFor();
    await press(page, 'Retour');
    await waitForRoute(page, 'CustomerSelection');
    await press(page, 'Retour');
    await page.getByRole('button', { name: 'Suivant', disabled: true }).waitFor();
    assert.match(await page.getByRole('checkbox').first().innerText(), /^17:00/);
  });

  it('continues when the request for time slots gets no response', async () => {
    const { page } = await openApp({
      time: AFTER_MIDNIGHT,
      route: 'AppointmentDay',
      basket: BASKETS.massage,
      prepare: (sandbox) => {
        sandbox.injectFault('GET /customer/time_slots', { until: new Promise(() => {}) });
      },
    });
    await page.getByLabel('Chargement').waitFor();
    await page.clock.runFor(11_000);
    await press(page, /^Vendredi/);
    await waitForRoute(page, 'AppointmentHour');
    await page.clock.runFor(11_000);
    await tap(page, '18:00');
    assert.deepEqual(await readTimes(page), ['2027-03-05 18:00']);
  });
});

describe('an existing booking', () => {
  it('of a haircut moves when the pro accepts the change', async () => {
    const { page, sandbox } = await openApp({
      time: AFTER_MIDNIGHT,
      customer: FRENCH_CUSTOMER,
      // A new booking that the customer has not finished.
      basket: BASKETS.regularCleaning,
    });
    const request = sandbox.state.potentials.find(
      ({ details, stage }) => details.universe === 'haircut' && stage === 'Proposed',
    );
    assert.ok(request);
    sandbox.state.events.proAccepts(request.public_id);
    const order = sandbox.state.orders.find(({ potential }) => potential === request.public_id);
    assert.ok(order);

    await page.evaluate(
      (bookingId) => window.app?.open('BookingShow', { bookingId, bookingType: 'order' }),
      order.public_id,
    );
    await press(page, 'Déplacer mon rendez-vous');
    await waitForRoute(page, 'AppointmentDay');
    await press(page, /^Vendredi/);
    await tap(page, '20:30');
    await tap(page, '12:00');
    await press(page, 'Valider');
    await page.getByText(/à valider par/).waitFor();
    // The member price, with the surcharge for the evening.
    await page.getByText('Nouveau prix : 50,50 €').waitFor();
    await press(page, 'Confirmer');
    await waitForRoute(page, 'BookingShow', { bookingId: order.public_id });
    assert.equal(await getRoute(page), 'BookingMessages');
    await page.getByText(/^Votre demande de modification a été envoyée à /).waitFor();
    assert.equal(order.change?.details.appointment, '2027-03-05 20:30:00');
  });
});
