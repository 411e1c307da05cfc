/*
 * Holds a response back, moves the customer to another booking in the meantime, and checks where
 * the app is once the response has arrived. `holdResponse` comes before the press that sends the
 * request, and returns the function that releases the response. Between the two, `openHaircut`
 * taps a push notification, as a customer would. Some tests expect the late response to leave the
 * screen alone, while the payment is expected to lead to its new booking.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { createActions } from './actions.ts';
import { MASSAGE_RECAP } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/** Opens the app, and lets a push notification open another booking while a response is missing. */
const openAsCamille = async (options: Parameters<typeof openApp>[0] = {}) => {
  // `options` come last, so a test can replace the customer.
  const app = await openApp({ customer: FRENCH_CUSTOMER, ...options });
  const { page, sandbox } = app;
  return {
    ...app,
    ...createActions(page),
    openHaircut: async () => {
      const haircut = findBooking(sandbox, 'haircut', ['proAccepts']);
      const { bookingId: id } = haircut;
      await page.evaluate((push) => window.standIns?.push.tap(push), {
        type: 'order',
        event: 'order_change_request_accepted',
        id,
      });
      // Compares the id too, because some tests start on the same route with another booking.
      await waitForRoute(page, 'BookingShow', { bookingId: id });
      return haircut;
    },
  };
};

describe('a customer who opens another booking before the response', () => {
  it('stays there after saving the profile', async () => {
    const { page, sandbox, press, openHaircut, arriveAt } = await openAsCamille({ route: 'CustomerProfile' });
    await page.getByLabel('Nom', { exact: true }).fill('Grand');
    const respond = sandbox.holdResponse('PUT /user');
    await press('Enregistrer');
    const { bookingId } = await openHaircut();
    respond();
    // The booking is already on screen, so the next line alone would pass at once. The pause gives
    // a late response the time to navigate away, if it does.
    await page.waitForTimeout(500);
    await waitForRoute(page, 'BookingShow', { bookingId });
    // Going back twice shows that the late response hasn't removed or added a screen: the profile
    // is still below the booking, and the home tab below the profile.
    await press('Retour');
    await arriveAt('CustomerProfile');
    await press('Retour');
    await arriveAt('Home');
  });

  it('stays there after asking for another pro', async () => {
    // `openApp` gets this object as the parameters, and `prepare` fills it in when the marketplace
    // exists. It therefore has to be changed in place: a new object assigned in `prepare` would
    // not reach `params`.
    const booking = { bookingId: '', bookingType: '' };
    const { page, sandbox, press, openHaircut } = await openAsCamille({
      route: 'BookingShow',
      params: booking,
      prepare: (marketplace) => Object.assign(booking, findBooking(marketplace, 'cleaning')),
    });
    await press("Changer d'aide ménagère");
    const respond = sandbox.holdResponse('PUT /customer/potentials/:id/find_new_pro');
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /^Confirmer/ })
      .click();
    const { bookingId } = await openHaircut();
    respond();
    await page.waitForTimeout(500);
    await waitForRoute(page, 'BookingShow', { bookingId });
  });

  for (const isChanging of [false, true])
    it(`gets to the new booking after a payment${isChanging ? ', even from the change of another one' : ''}`, async () => {
      const { page, sandbox, press, arriveAt, openHaircut } = await openAsCamille(MASSAGE_RECAP);
      const respond = sandbox.holdResponse('POST /customer/potentials');
      await press(/^Réserver/);
      await openHaircut();
      // In this case, the customer is no longer on the haircut but in the middle of changing it
      // when the response arrives.
      if (isChanging) {
        await press('Modifier mes services');
        await arriveAt('Categories');
      }
      respond();
      const { bookingId } = findBooking(sandbox, 'massage');
      // Unlike in the tests above, the response has to move the customer here, since they have
      // just paid for this booking.
      await waitForRoute(page, 'BookingShow', { bookingId });
    });

  it('finds the dialog closed in which they have added a card', async () => {
    const { page, sandbox, press, openHaircut, arriveAt, waitForDialogToClose } = await openAsCamille({
      route: 'PaymentMethods',
    });
    await press('Ajouter une carte bancaire');
    await page.getByPlaceholder('1234 1234 1234 1234').fill('4242 4242 4242 4242');
    const respond = sandbox.holdResponse('POST /customer/credit_cards');
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /^Ajouter/ })
      .click();
    await openHaircut();
    respond();
    // The confirmation shows up although the customer is on the haircut by now. Only after it do
    // they go back, so the dialog had to close while it was out of sight.
    await page.getByText('Votre nouvelle carte a bien été ajoutée.').waitFor();
    await press('Retour');
    await waitForDialogToClose();
    await page.getByText('•••• 4242').waitFor();
    await press('Retour');
    await arriveAt('Home');
  });

  it('sends a tip only once if they come back and press again', async () => {
    const TIP = 'POST /customer/orders/:id/tip';
    const booking = { bookingId: '', bookingType: '' };
    const { page, sandbox, press, tick, openHaircut } = await openAsCamille({
      route: 'BookingShow',
      params: booking,
      prepare: (marketplace) => Object.assign(booking, findBooking(marketplace, 'massage')),
    });
    // The marketplace has not received the tip yet, so the booking still offers to give one.
    sandbox.mockResponse(TIP, { status: 503, body: { error: 'Hors service' } });
    // Applies to the same request as the mocked response, so the 503 stays pending until `respond`
    // is called. Both presses have to happen before that.
    const respond = sandbox.holdResponse(TIP);
    await press('Donner un pourboire à Mei');
    await tick(/^5/);
    await press('Envoyer à Mei');
    await openHaircut();
    await page.evaluate((params) => window.app?.open('BookingShow', params), booking);
    await press('Donner un pourboire à Mei');
    await tick(/^5/);
    await press(/^Envoyer à Mei/);
    // Leaves time for a second request to arrive. Counting right after the press could miss it.
    await page.waitForTimeout(500);
    respond();
    // Counts all POST requests and not just tips, so another one added to this flow would make the
    // test fail too.
    assert.equal(sandbox.requests.filter(({ method }) => method === 'POST').length, 1);
  });
});
