import assert from 'node:assert/strict';
import path from 'node:path';
import { after, afterEach, describe, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import type { Sandbox } from '@tolvik/sandbox/server';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp, waitForRoute } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const WRITE = 'POST /customer/orders/:id/messages';
const PHOTO = path.join(import.meta.dirname, '../src/ui/images/assets/launch/favicon.png');

const countSent = ({ requests }: Sandbox) =>
  requests.filter((request) => request.method === 'POST' && request.path.endsWith('/messages')).length;

describe('after a booking', () => {
  it('the customer and the pro write to each other', async () => {
    const { page, sandbox, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    const { press } = createActions(page);
    const { bookingId } = findBooking(sandbox, 'cleaning');
    await page.getByRole('tab', { name: /1.*Messages/ }).click();
    await press(/^Fatou/);
    await waitForRoute(page, 'BookingShow');

    const field = page.getByPlaceholder('Message pour Fatou ?');
    await field.fill('Le code est 12A34');
    sandbox.mockResponse(WRITE, { status: 500, body: { error: 'En panne' }, times: 1 });
    await press('Envoyer un message');
    await page.getByText('En panne').waitFor();
    await press('Envoyer un message');
    const conversation = page.getByLabel('Messages', { exact: true });
    await conversation.getByText('Le code est 12A34').and(page.locator(':not(textarea)')).waitFor();
    assert.equal(await field.inputValue(), '');

    const chooser = page.waitForEvent('filechooser');
    await press('Récupérer une image dans la galerie');
    await (await chooser).setFiles(PHOTO);
    await press('Photo de ce message');
    await press('Fermer');
    assert.equal(countSent(sandbox), 3);

    const isRead = page.waitForResponse(/mark_as_read/);
    const [push] = sandbox.state.events.proWrites(bookingId, 'Parfait, à jeudi !');
    await page.evaluate((payload) => window.standIns?.push.show(payload), push);
    await conversation.getByText('Parfait, à jeudi !').waitFor();
    await isRead;

    await press('Retour');
    await page.getByRole('tab', { name: /^Messages/, selected: true }).waitFor();
    await page.getByRole('button', { name: /Fatou.*Parfait/ }).waitFor();
    assert.equal(await page.getByLabel('Message non lu').count(), 0);
    assert.deepEqual(errors, []);
  });

  it('the customer sends a tip', async () => {
    const { page, sandbox, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    const { press, tick } = createActions(page);
    const { bookingId } = findBooking(sandbox, 'massage');
    await page.getByRole('tab', { name: /Sessions/ }).click();
    await page.getByRole('tab', { name: 'Historique' }).click();
    await page
      .getByRole('button', { name: /^Massage/ })
      .first()
      .click();
    await press('Donner un pourboire à Mei');
    await tick(/^5/);
    await press('Envoyer à Mei');
    await page.getByText(/Votre pourboire de 5\s€ a été envoyé à Mei/).waitFor();
    const order = sandbox.state.orders.find(({ public_id }) => public_id === bookingId);
    assert.equal(order?.tip_amount, 500);
    assert.deepEqual(errors, []);
  });
});
