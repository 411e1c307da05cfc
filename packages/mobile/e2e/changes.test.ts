import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { findBooking } from '../../sandbox/src/findBooking.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp } from './openApp.ts';
import { takeSteps } from './steps.ts';

afterEach(closeApps);
after(closeBrowser);

/** On the second of March, when the regular cleaning takes place each Monday at nine. */
const openBooking = async (universe: UniverseReference) => {
  const params = { bookingId: '', bookingType: '' };
  const app = await openApp({
    time: '2027-03-02T09:00:00Z',
    customer: FRENCH_CUSTOMER,
    route: 'BookingShow',
    params,
    prepare: (sandbox) => Object.assign(params, findBooking(sandbox, universe)),
  });
  const { potentials, orders } = app.sandbox.state;
  return {
    ...app,
    ...takeSteps(app.page),
    potential: potentials.find(({ public_id }) => public_id === params.bookingId),
    /** Of the session on this day: "03-22". */
    findSession: (day: string) =>
      orders.find(({ details }) => details.weekly_recurrence && details.appointment?.includes(day)),
  };
};

describe('a regular cleaning', () => {
  it('changes one of its sessions, after a look at it', async () => {
    const { page, sandbox, findSession, press, choose, tick, goOnTo, arriveAt, errors } =
      await openBooking('cleaning');
    await press(/MARS 22 Lundi à 09h00/);
    await arriveAt('RecurrenceOrderDetails');
    await page.getByText('Lun. 22 mars à 09h00').waitFor();
    await press('Retour');
    await arriveAt('BookingShow');

    await press('Modifier une ou toutes mes sessions');
    await choose('Une seule session');
    await choose('Lun. 22 mars à 09h00');
    await goOnTo('CleaningDuration');
    await choose('3h');
    await goOnTo('CleaningOptions');
    await goOnTo('CleaningAnimals');
    await goOnTo('AppointmentCleaningCalendar');
    await goOnTo('AppointmentHour');
    await tick('11:00');
    await goOnTo('Recap');
    await press('Confirmer les modifications');
    await arriveAt('BookingShow');
    await page.getByText(/a été envoyée à Fatou/).waitFor();
    const change = findSession('03-22')?.change;
    assert.equal(change?.isForAll, false);
    assert.equal(change?.details.duration, 180);
    // The recap is still there for a moment, and must not take the emptied basket for a new request.
    assert.ok(!sandbox.requests.some(({ path }) => path === '/customer/potentials/validate'));
    assert.deepEqual(errors, []);
  });

  it('changes as a whole', async () => {
    const { page, findSession, press, choose, goOnTo, arriveAt } = await openBooking('cleaning');
    await press('Modifier une ou toutes mes sessions');
    await choose('Toutes mes sessions');
    await goOnTo('CleaningFrequency');
    await choose('1 fois toutes les deux semaines');
    await goOnTo('CleaningDuration');
    await goOnTo('CleaningOptions');
    await goOnTo('CleaningAnimals');
    await goOnTo('AppointmentCleaningCalendar');
    await goOnTo('AppointmentHour');
    await goOnTo('Recap');
    await press('Confirmer les modifications');
    await arriveAt('BookingShow');
    await page.getByText(/a été envoyée à Fatou/).waitFor();
    const change = findSession('03-08')?.change;
    assert.equal(change?.isForAll, true);
    assert.equal(change?.details.weekly_recurrence, 0.5);
  });

  it('says so when the session to change can’t be had', async () => {
    const { page, sandbox, press, choose } = await openBooking('cleaning');
    await press('Annuler une ou toutes mes sessions');
    await choose('Une seule session');
    await choose('Lun. 22 mars à 09h00');
    await page.getByRole('combobox').selectOption({ label: 'Je ne suis plus disponible' });
    sandbox.mockResponse('GET /customer/orders/:id', { status: 500, body: { errors: ['En panne'] } });
    await press('Modifier ma réservation');
    await page.getByText('En panne').waitFor();
    await press('Modifier une ou toutes mes sessions');
    await page.getByText('En panne').waitFor({ state: 'detached' });
  });

  it('stays as it is for whoever has turned to something else before the session is there', async () => {
    const { page, sandbox, press, choose } = await openBooking('cleaning');
    await press('Annuler une ou toutes mes sessions');
    await choose('Une seule session');
    await choose('Lun. 22 mars à 09h00');
    await page.getByRole('combobox').selectOption({ label: 'Je ne suis plus disponible' });
    const answer = sandbox.holdResponse('GET /customer/orders/:id');
    await press('Modifier ma réservation');
    await page.getByRole('tab', { name: 'Messages' }).last().click();
    const session = page.waitForResponse(/customer.orders.[^/]*$/);
    answer();
    await session;
    await page.waitForTimeout(300);
    assert.equal(await getRoute(page), 'BookingMessages');
  });

  it('rests for a while', async () => {
    const { page, findSession, press, goOnTo, arriveAt } = await openBooking('cleaning');
    await press('Mettre en pause');
    await arriveAt('PauseRecurrencePickDateRange');
    await press(/Lundi 15 Mars/);
    await press(/Mardi 30 Mars/);
    await goOnTo('PauseRecurrenceConfirmation');
    await page.getByRole('textbox').fill('Vacances');
    await press('Confirmer');
    await arriveAt('BookingShow');
    await page.getByText(/en pause du 15 mars 2027 au 30 mars 2027/).waitFor();
    await page.getByRole('button', { name: 'Mettre en pause', disabled: true }).waitFor();
    assert.deepEqual(
      ['03-08', '03-15', '03-29', '04-05'].map((day) => findSession(day)?.stage),
      ['Accepted', 'Cancelled', 'Cancelled', 'Accepted'],
    );
    await press('Retour');
    await arriveAt('Home');
  });
});

it('a haircut gets another service', async () => {
  const { potential, press, add, goOnTo, arriveAt } = await openBooking('haircut');
  await press('Modifier mes services');
  await arriveAt('Categories');
  await goOnTo('Prestations');
  await add('Brushing');
  await goOnTo('Summary');
  await press('Valider');
  await arriveAt('BookingShow');
  assert.deepEqual(potential?.details.prestations, [['woman_cut', 'woman_shampoo', 'woman_blow_dry']]);
});
