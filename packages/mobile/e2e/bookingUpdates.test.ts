import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { findOrder } from '@tolvik/sandbox/bookings/find';
import type { Push } from '@tolvik/sandbox/events/push';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const openAsCamille = async () => {
  const { page, sandbox } = await openApp({ customer: FRENCH_CUSTOMER });
  const actions = createActions(page);
  await actions.arriveAt('Home');
  return {
    ...actions,
    page,
    sandbox,
    open: (booking: object) => page.evaluate((params) => window.app?.open('BookingShow', params), booking),
    show: (push?: Push) => page.evaluate((data) => window.standIns?.push.show(data), push),
    tap: (push?: Push) => page.evaluate((data) => window.standIns?.push.tap(data), push),
    goBack: () => actions.press('Retour'),
  };
};

describe('a booking', () => {
  it('turns from a request into an order while its screen is open, and shows the celebration', async () => {
    const { page, sandbox, open, show, tap, press, goBack, arriveAt } = await openAsCamille();
    const request = findBooking(sandbox, 'haircut');
    await open(request);
    await page.getByRole('heading', { name: /^Demande enregistrée/ }).waitFor();

    const [push] = sandbox.state.events.proAccepts(request.bookingId);
    await show(push);
    await page.getByRole('heading', { name: 'Session confirmée' }).waitFor();

    await tap(push);
    await page.getByText(/Session coiffure confirmée avec/).waitFor();
    await press('Voir ma réservation');
    await page.getByRole('heading', { name: 'Session confirmée' }).waitFor();
    await goBack();
    await arriveAt('Bookings');
  });

  it('is celebrated above a profile with unsaved changes, which stay', async () => {
    const { page, sandbox, tap, press, goBack, arriveAt } = await openAsCamille();
    const [push] = sandbox.state.events.proAccepts(findBooking(sandbox, 'haircut').bookingId);
    await page.evaluate(() => window.app?.open('CustomerProfile'));
    const lastName = page.getByLabel('Nom', { exact: true });
    await lastName.fill('Petit');
    await tap(push);
    await press('Fermer');
    await arriveAt('CustomerProfile');
    await tap(push);
    await press('Voir ma réservation');
    await page.getByRole('heading', { name: 'Session confirmée' }).waitFor();
    await goBack();
    await arriveAt('CustomerProfile');
    assert.equal(await lastName.inputValue(), 'Petit');
  });

  it('is replaced when a push opens another one, and its dialogs close', async () => {
    const { page, sandbox, open, tap, press, waitForDialogToClose, goBack, arriveAt } = await openAsCamille();
    await open(findBooking(sandbox, 'haircut', ['proAccepts', 'proIsLate']));
    await press(/est en retard, que faire/);
    await page.getByRole('dialog', { name: /est en retard/ }).waitFor();

    const { bookingId: id } = findBooking(sandbox, 'cleaning');
    await tap({ type: 'order', event: 'order_change_request_accepted', id });
    await page.getByText(/Fatou viendra chez vous/).waitFor();
    await waitForDialogToClose();
    await goBack();
    await arriveAt('Home');
  });

  it('can be used again ten seconds after a report about a late pro, even without a response', async () => {
    const { page, sandbox, open, press, waitForDialogToClose } = await openAsCamille();
    await open(findBooking(sandbox, 'haircut', ['proAccepts', 'proIsLate']));
    await press(/est en retard, que faire/);
    sandbox.holdResponse('PUT /customer/orders/:id/alert_pro_late');
    await press('Alerter du retard');
    await page.clock.fastForward('00:00:10');
    await waitForDialogToClose();
    await page.getByText(/Votre signalement a bien été enregistré/).waitFor();
  });

  it('replaces the preparation advice when the customer contacts the pro, or if there is no advice', async () => {
    const { page, sandbox, open, tap, press, goBack, arriveAt } = await openAsCamille();
    await open(findBooking(sandbox, 'cleaning'));
    await press('Préparer ma session');
    await press('Contacter Fatou');
    await page.getByRole('tab', { name: 'Messages', selected: true }).waitFor();
    await goBack();
    await arriveAt('Home');

    // There is no advice about childcare: the booking opens instead of an empty screen.
    const { bookingId: id } = findBooking(sandbox, 'childcare');
    await tap({ type: 'order', event: 'preparation_message', id });
    await page.getByRole('heading', { name: 'Rencontre gratuite confirmée' }).waitFor();
    await goBack();
    await arriveAt('Home');
  });

  it('opens above its unfinished change or pause, which the customer can go on with', async () => {
    const { page, sandbox, open, tap, press, choose, goOnTo, goBack, arriveAt } = await openAsCamille();
    const booking = findBooking(sandbox, 'cleaning');
    const readMessage = async () => {
      const [push] = sandbox.state.events.proWrites(booking.bookingId);
      await tap(push);
      await page.getByRole('tab', { name: 'Messages', selected: true }).waitFor();
    };
    const startChange = async () => {
      await press('Modifier une ou toutes mes sessions');
      await choose('Toutes mes sessions');
      await press('Suivant');
      await arriveAt('CleaningFrequency');
    };
    await open(booking);
    await startChange();
    await readMessage();
    await goBack();
    await arriveAt('CleaningFrequency');

    // Another change replaces the first one.
    await readMessage();
    await page.getByRole('tab', { name: 'Informations' }).last().click();
    await startChange();
    await goBack();
    await arriveAt('BookingShow');

    await press('Mettre en pause');
    await press(/Lundi 15 Mars/);
    await press(/Mardi 30 Mars/);
    await goOnTo('PauseRecurrenceConfirmation');
    await page.getByRole('textbox').fill('Vacances');
    await readMessage();
    await goBack();
    await arriveAt('PauseRecurrenceConfirmation');
    assert.equal(await page.getByRole('textbox').inputValue(), 'Vacances');
    await press('Confirmer');
    await page.getByText(/en pause du 15 mars 2027 au 30 mars 2027/).waitFor();
  });

  it('opens instead of the celebration or the advice if the session is cancelled', async () => {
    const { page, sandbox, tap, goBack, arriveAt } = await openAsCamille();
    const { bookingId } = findBooking(sandbox, 'haircut', ['proAccepts']);
    sandbox.state.events.proCancels(bookingId);
    for (const event of ['confirmed', 'preparation_message'] as const) {
      await tap({ type: 'order', event, id: bookingId });
      await page.getByRole('heading', { name: /annulé/ }).waitFor();
      await goBack();
      await arriveAt('Home');
    }
  });

  it('shows what the pro has changed when the customer returns to its tab', async () => {
    const { page, sandbox, open } = await openAsCamille();
    const booking = findBooking(sandbox, 'cleaning');
    await open(booking);
    await page.getByText(/^Fatou viendra/).waitFor();
    await page.getByRole('tab', { name: 'Messages' }).last().click();
    await page.getByPlaceholder('Message pour Fatou ?').waitFor();
    findOrder(sandbox.state, booking.bookingId).pro = 'pro_thomas';
    await page.getByRole('tab', { name: 'Informations' }).last().click();
    await page.getByText(/^Thomas viendra/).waitFor();
  });

  it('that could not be loaded is requested again when the customer changes the tab', async () => {
    const { page, sandbox, open } = await openAsCamille();
    const restore = sandbox.injectFault('GET /customer/orders/:id', { drop: true });
    await open(findBooking(sandbox, 'cleaning'));
    await page.getByRole('alert').first().waitFor();
    restore();
    await page.getByRole('tab', { name: 'Messages' }).last().click();
    await page.getByPlaceholder('Message pour Fatou ?').waitFor();
  });

  it('that was accepted while the network was down shows the pro when the customer changes the tab', async () => {
    const { page, sandbox, open, show } = await openAsCamille();
    const request = findBooking(sandbox, 'haircut');
    await open(request);
    await page.getByRole('heading', { name: /^Demande enregistrée/ }).waitFor();

    const restore = sandbox.injectFault('GET /customer/potentials/:id/orders/next', { drop: true });
    const [push] = sandbox.state.events.proAccepts(request.bookingId);
    const countAttempts = () => sandbox.requests.filter(({ path }) => path.endsWith('/orders/next')).length;
    const before = countAttempts();
    await show(push);
    // The app tries twice.
    while (countAttempts() < before + 2) await page.clock.runFor(500);
    await page.waitForTimeout(300);
    restore();
    await page.getByRole('tab', { name: 'Messages' }).last().click();
    await page.getByPlaceholder('Message pour Karim ?').waitFor();
  });

  it('leads back home if its change replaces the basket of an unfinished booking', async () => {
    const { sandbox, tap, press, choose, goBack, arriveAt } = await openAsCamille();
    await press('Massage');
    await press(/Rue des Martyrs/);
    await arriveAt('Categories');
    const { bookingId: id } = findBooking(sandbox, 'cleaning');
    await tap({ type: 'order', event: 'order_change_request_accepted', id });
    await press('Modifier une ou toutes mes sessions');
    await choose('Toutes mes sessions');
    await press('Suivant');
    await arriveAt('CleaningFrequency');
    await goBack();
    await arriveAt('BookingShow');
    await goBack();
    await arriveAt('Home');
  });
});
