/*
 * Drives changes to existing bookings through the real screens and checks the result both on the
 * page and in sandbox.state, the server data that the test can read directly. Each test starts
 * with openBooking, which opens the booking screen while an unfinished basket for another booking
 * is already present. The tests then find buttons by their French labels and confirm each step by
 * its route name. Server failures and delays are set up on the sandbox just before the press that
 * triggers the request, so that earlier loading is not affected.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { createActions } from './actions.ts';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/** Opens a booking on 2 March. The regular cleaning takes place on Mondays at nine. */
const openBooking = async (universe: UniverseReference) => {
  // The ids are known only once the sandbox exists, so this object is passed empty and prepare
  // fills it in place. It must stay the same object, because the lookup of the potential below
  // reads bookingId from it too.
  const params = { bookingId: '', bookingType: '' };
  const app = await openApp({
    customer: FRENCH_CUSTOMER,
    route: 'BookingShow',
    params,
    // A new booking that the customer has not finished.
    basket: BASKETS.regularCleaning,
    prepare: (sandbox) => Object.assign(params, findBooking(sandbox, universe)),
  });
  // The potential is looked up once, here, and the haircut test reads its details after the
  // change, so it relies on the sandbox updating that object in place. findSession searches again
  // at each call, and skips orders without a recurrence, such as a single booking on the same day.
  const { potentials, orders } = app.sandbox.state;
  return {
    ...app,
    ...createActions(app.page),
    potential: potentials.find(({ public_id }) => public_id === params.bookingId),
    /** The session on a day such as "03-22". */
    findSession: (day: string) =>
      orders.find(({ details }) => details.weekly_recurrence && details.appointment?.includes(day)),
  };
};

describe('a regular cleaning', () => {
  it('shows the details of one session, and changes only that session', async () => {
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
    // Steps without a choice keep the session's current value, so only the duration and the hour
    // differ. A single session has no CleaningFrequency step, unlike a change to all sessions.
    await goOnTo('CleaningDuration');
    await choose('3h');
    await goOnTo('CleaningOptions');
    await goOnTo('CleaningAnimals');
    await goOnTo('AppointmentCleaningCalendar');
    await goOnTo('AppointmentHour');
    await tick('11:00');
    await goOnTo('Recap');

    // On a small phone, the end of the screen with the error is behind the button.
    await page.setViewportSize({ width: 320, height: 568 });
    const body = { errors: { appointment: ['Ce créneau est déjà pris'] } };
    // Only the first attempt is refused. The second press below reaches the sandbox and succeeds
    // with the same choices.
    const refusal = { status: 422, body, times: 1 };
    sandbox.mockResponse('POST /customer/orders/:id/change_requests', refusal);
    await press('Confirmer les modifications');
    // Waiting for the text alone would also succeed while the button covers it. This takes the
    // topmost element 5 pixels inside the text's corner and polls until it belongs to the text.
    // Outside the viewport there is no such element, and contains(null) is false.
    await page.waitForFunction(
      (text) => {
        const { left = 0, top = 0 } = text?.getBoundingClientRect() ?? {};
        return text?.contains(document.elementFromPoint(left + 5, top + 5));
      },
      await page.getByText('Ce créneau est déjà pris').elementHandle(),
    );

    await press('Confirmer les modifications');
    await arriveAt('BookingShow');
    await page.getByText(/a été envoyée à Fatou/).waitFor();
    const change = findSession('03-22')?.change;
    assert.equal(change?.isForAll, false);
    assert.equal(change?.details.duration, 180);
    // The recap is still visible for a moment: it must not validate the emptied basket as a new request.
    assert.ok(!sandbox.requests.some(({ path }) => path === '/customer/potentials/validate'));
    assert.deepEqual(errors, []);
  });

  it('changes all its sessions', async () => {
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
    // One session stands for the series: its change is marked as being for all, and once every two
    // weeks is stored as 0.5 per week.
    const change = findSession('03-08')?.change;
    assert.equal(change?.isForAll, true);
    assert.equal(change?.details.weekly_recurrence, 0.5);
  });

  it('shows an error if the session to change can’t be fetched', async () => {
    const { page, sandbox, press, choose } = await openBooking('cleaning');
    await press('Annuler une ou toutes mes sessions');
    await choose('Une seule session');
    await choose('Lun. 22 mars à 09h00');
    await page.getByRole('combobox').selectOption({ label: 'Je ne suis plus disponible' });
    sandbox.mockResponse('GET /customer/orders/:id', { status: 500, body: { errors: ['En panne'] } });
    await press('Modifier ma réservation');
    await page.getByText('En panne').waitFor();
    // Starting another action must clear the old error. The state "detached" requires the message
    // to leave the page, not just to be hidden.
    await press('Modifier une ou toutes mes sessions');
    await page.getByText('En panne').waitFor({ state: 'detached' });
  });

  it('does not open the change if the customer opens another tab while the session is loading', async () => {
    const { page, sandbox, press, choose } = await openBooking('cleaning');
    await press('Annuler une ou toutes mes sessions');
    await choose('Une seule session');
    await choose('Lun. 22 mars à 09h00');
    await page.getByRole('combobox').selectOption({ label: 'Je ne suis plus disponible' });
    // The hold must be in place before the press that requests the session, so that the customer
    // can switch tabs while it is pending.
    const release = sandbox.holdResponse('GET /customer/orders/:id');
    await press('Modifier ma réservation');
    await page.getByRole('tab', { name: 'Messages' }).last().click();
    // The wait starts before the release, or the response could arrive unnoticed. The pattern
    // allows no slash after the id, so requests for something below the order, such as its
    // messages, do not match.
    const session = page.waitForResponse(/customer.orders.[^/]*$/);
    release();
    await session;
    // There is no event for a screen that does not open, so the app gets a moment to navigate
    // wrongly before the route is read.
    await page.waitForTimeout(300);
    assert.equal(await getRoute(page), 'BookingMessages');
  });

  it('can be paused', async () => {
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
    // The pause includes its first day: the 15th is itself a Monday and is cancelled, as is the
    // 29th, the last Monday before the 30th. The Mondays on either side, 8 March and 5 April, stay
    // accepted.
    assert.deepEqual(
      ['03-08', '03-15', '03-29', '04-05'].map((day) => findSession(day)?.stage),
      ['Accepted', 'Cancelled', 'Cancelled', 'Accepted'],
    );
    await press('Retour');
    await arriveAt('Home');
  });
});

it('explains the search for a pro, and adds a service to a haircut', async () => {
  const { potential, press, add, goOnTo, arriveAt } = await openBooking('haircut');
  await press("Plus d'infos");
  await arriveAt('BookingStatusDetails');
  await press('Retour');
  await arriveAt('BookingShow');
  await press('Modifier mes services');
  await arriveAt('Categories');
  await goOnTo('Prestations');
  await add('Brushing');
  await goOnTo('Summary');
  await press('Valider');
  await arriveAt('BookingShow');
  // The single inner list shows that the new service joined the existing haircut instead of
  // starting a second group.
  assert.deepEqual(potential?.details.prestations, [['woman_cut', 'woman_shampoo', 'woman_blow_dry']]);
});
