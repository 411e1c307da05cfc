/*
 * Checks that the app still ends in the right state when the marketplace has made a change but its
 * response is dropped. Each test opens its own app on a screen, and the fault is set only after
 * that, so that launching and loading work as usual. The test then makes the change through the
 * French interface. There are no explicit assertions: waiting for the text or screen that shows
 * the finished change is the check, and a timeout is the failure.
 */
import { after, afterEach, describe, it } from 'node:test';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/** Opens the app with a marketplace that makes a change, but drops the connection before the response. */
const openAppWithLostResponse = async (change: string, options: Parameters<typeof openApp>[0]) => {
  const app = await openApp({ customer: FRENCH_CUSTOMER, ...options });
  // Set after the app has opened, so the sign-in and the first requests can't meet the fault.
  app.sandbox.injectFault(change, { drop: true });
  const { page } = app;
  return {
    ...app,
    ...createActions(page),
    // Limited to the dialog, because the screen behind it can have a button with a similar name.
    pressInDialog: (name: RegExp) => page.getByRole('dialog').getByRole('button', { name }).click(),
  };
};

const openBooking = (change: string, universe: UniverseReference, events: string[] = []) => {
  // Filled in later: the booking can only be looked up once the marketplace has started, which
  // happens inside openApp. It calls prepare before it opens the route, and reads this same object
  // afterwards, so the object must be changed in place and not replaced.
  const params = { bookingId: '', bookingType: '' };
  return openAppWithLostResponse(change, {
    route: 'BookingShow',
    params,
    prepare: (sandbox) => Object.assign(params, findBooking(sandbox, universe, events)),
  });
};

describe('after a lost response,', () => {
  it('a tip is shown as sent', async () => {
    const events = ['proAccepts', 'sessionEnds'];
    const app = await openBooking('POST /customer/orders/:id/tip', 'haircut', events);
    await app.press(/^Donner un pourboire/);
    await app.tick('5 €');
    await app.press(/^Envoyer à/);
    await app.page.getByText(/Votre pourboire de 5/).waitFor();
    await app.waitForDialogToClose();
  });

  it('a change of pro shows the request, which waits for a pro again', async () => {
    const app = await openBooking('PUT /customer/potentials/:id/find_new_pro', 'cleaning');
    await app.press("Changer d'aide ménagère");
    await app.pressInDialog(/^Confirmer/);
    await app.page.getByRole('heading', { name: /^Demande enregistrée/ }).waitFor();
  });

  it('a pause shows the booking', async () => {
    const app = await openBooking('POST /customer/potentials/:id/pauses', 'cleaning');
    await app.press('Mettre en pause');
    // The phone's clock starts on 2 March 2027, so both days lie ahead in the current month.
    await app.press(/Lundi 15 Mars/);
    await app.press(/Mardi 30 Mars/);
    await app.goOnTo('PauseRecurrenceConfirmation');
    await app.page.getByRole('textbox').fill('Vacances');
    await app.press('Confirmer');
    await app.arriveAt('BookingShow');
    await app.page.getByText(/en pause du 15 mars 2027 au 30 mars 2027/).waitFor();
  });

  it('a declined counter-proposal disappears', async () => {
    const app = await openBooking('PUT /customer/counter_proposals/:id/refuse', 'haircut');
    await app.press(/^Refuser/);
    await app.choose(/^Ne plus recevoir/);
    await app.pressInDialog(/^Confirmer/);
    await app.page.getByText(/vous ne recevrez plus de propositions/).waitFor();
    // The message alone is not enough: the button to decline must also leave the page.
    await app.page.getByRole('button', { name: /^Refuser/ }).waitFor({ state: 'detached' });
  });

  it('a change of an order shows the conversation with the pro', async () => {
    const app = await openBooking('POST /customer/orders/:id/change_requests', 'haircut', ['proAccepts']);
    await app.press('Modifier mes services');
    await app.arriveAt('Categories');
    await app.goOnTo('Prestations');
    await app.add('Brushing');
    await app.goOnTo('Summary');
    await app.press('Valider');
    await app.pressInDialog(/^Confirmer/);
    await app.page.getByRole('tab', { name: 'Messages', selected: true }).waitFor();
  });

  it('a removed card disappears', async () => {
    const app = await openAppWithLostResponse('DELETE /customer/credit_cards/:id', {
      route: 'PaymentMethods',
      prepare: ({ state }) => {
        // Adds a copy of a saved card with its own id and last digits, so that 4444 identifies one
        // card to remove while the original stays.
        const [card] = state.creditCards.filter(({ customer }) => customer === 'cus_camille');
        if (card) state.creditCards.push({ ...card, stripe_id: 'pm_other', last_4: '4444' });
      },
    });
    await app.press(/^Supprimer la carte bancaire.*4444/);
    // The pattern allows nothing but spaces after the word, so it can't match a longer name such
    // as that of the button that opened this dialog.
    await app.pressInDialog(/^Supprimer\s*$/);
    await app.page.getByText('Votre carte a bien été supprimée.').waitFor();
    await app.waitForDialogToClose();
    await app.page.getByText('4444').waitFor({ state: 'detached' });
  });
});
