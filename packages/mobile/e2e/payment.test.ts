import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, getRoute, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const openPayment = async () => {
  const app = await openApp({
    customer: FRENCH_CUSTOMER,
    route: 'Payment',
    basket: BASKETS.massage,
    time: '2027-03-02T09:00:00Z',
    appointment: '2027-03-05 10:00:00',
  });
  const { potentials } = app.sandbox.state;
  const before = potentials.length;
  return {
    ...app,
    countBookings: () => potentials.length - before,
    press: (name: string) => app.page.getByRole('button', { name }).first().click(),
  };
};

describe('a payment', () => {
  it('ends on its booking, although the customer tries to leave and a sheet opens', async () => {
    const { page, sandbox, press, countBookings, errors } = await openPayment();
    sandbox.state.events.bankAsksTheCustomer();
    await page.evaluate(() => window.standIns?.payment.answer('handleNextAction', { after: 3000 }));
    await press('Réserver');
    await page.getByLabel('Chargement').first().waitFor();
    await press('Retour');
    await press('Tolvik');
    assert.equal(await getRoute(page), 'Payment');
    await page.evaluate(() => window.app?.open('MembershipPaywall'));
    await page.clock.runFor(3000);
    await waitForRoute(page, 'BookingShow');
    assert.equal(countBookings(), 1);
    assert.deepEqual(errors, []);
  });

  it('whose answer gets lost is not made again without a word', async () => {
    const { page, sandbox, press, countBookings } = await openPayment();
    const connect = sandbox.disturb('POST /customer/potentials', { drop: true });
    await press('Réserver');
    await page.getByText('Erreur de connexion').waitFor();
    connect();
    await page.clock.runFor(1000);
    await press('Réserver');
    await page.getByText('Déjà réservé').waitFor();
    assert.equal(countBookings(), 1);
  });
});
