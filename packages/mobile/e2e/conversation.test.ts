/*
 * Covers what happens between the customer and the pro once a booking exists: messages, photos,
 * scroll positions and tips. The customer acts through the page, while the pro acts through
 * sandbox.state.events, which changes the server data and returns the notifications. A test passes
 * such a notification to the page itself, and this is how an open conversation learns about a new
 * message. Waits for a response or a file chooser are created before the action that causes them,
 * because an event that has already passed is not seen.
 */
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
/**
 * Resolved from this folder, so the tests can be started from any directory.
 */
const PHOTO = path.join(import.meta.dirname, '../src/ui/images/assets/launch/favicon.png');

/**
 * Counts attempts, including those that the server refused.
 */
const countSent = ({ requests }: Sandbox) =>
  requests.filter((request) => request.method === 'POST' && request.path.endsWith('/messages')).length;

describe('after a booking', () => {
  it('the customer and the pro write to each other', async () => {
    const { page, sandbox, errors } = await openApp({ customer: FRENCH_CUSTOMER });
    const { press } = createActions(page);
    const { bookingId } = findBooking(sandbox, 'cleaning');
    // The 1 before the label is the count of unread messages.
    await page.getByRole('tab', { name: /1.*Messages/ }).click();
    await press(/^Fatou/);
    await waitForRoute(page, 'BookingShow');

    const field = page.getByPlaceholder('Message pour Fatou ?');
    await field.fill('Le code est 12A34');
    sandbox.mockResponse(WRITE, { status: 500, body: { error: 'En panne' }, times: 1 });
    await press('Envoyer un message');
    await page.getByText('En panne').waitFor();
    // The text is not typed again: a failed message must stay in the field.
    await press('Envoyer un message');
    const conversation = page.getByLabel('Messages', { exact: true });
    // The same text is also in the input until the message has been sent, so the field itself is
    // excluded from the match.
    await conversation.getByText('Le code est 12A34').and(page.locator(':not(textarea)')).waitFor();
    assert.equal(await field.inputValue(), '');

    const chooser = page.waitForEvent('filechooser');
    await press('Récupérer une image dans la galerie');
    await (await chooser).setFiles(PHOTO);
    await press('Photo de ce message');
    await press('Fermer');
    // The refused text, the same text sent again and the photo make three.
    assert.equal(countSent(sandbox), 3);

    const isRead = page.waitForResponse(/mark_as_read/);
    const [push] = sandbox.state.events.proWrites(bookingId, 'Parfait, à jeudi !');
    await page.evaluate((payload) => window.standIns?.push.show(payload), push);
    await conversation.getByText('Parfait, à jeudi !').waitFor();
    // The conversation is open, so the message is marked as read at once. Leaving before that
    // response could still show it as unread in the list.
    await isRead;

    await press('Retour');
    await page.getByRole('tab', { name: /^Messages/, selected: true }).waitFor();
    await page.getByRole('button', { name: /Fatou.*Parfait/ }).waitFor();
    assert.equal(await page.getByLabel('Message non lu').count(), 0);
    assert.deepEqual(errors, []);
  });

  it('the customer keeps their place in long lists, and sees the message that they send', async () => {
    const { page, sandbox } = await openApp({
      customer: FRENCH_CUSTOMER,
      size: { width: 390, height: 500 },
      prepare: (marketplace) => {
        const { bookingId } = findBooking(marketplace, 'cleaning');
        for (let index = 1; index <= 30; index++)
          marketplace.state.events.proWrites(bookingId, `No ${index}`);
      },
    });
    const { press } = createActions(page);
    // Measures from the top of the viewport, so the value changes when the list scrolls even
    // though the text keeps its place in the list.
    const readTop = async (text: string) => {
      const { y = 0 } = (await page.getByText(text, { exact: true }).boundingBox()) ?? {};
      return y;
    };
    /** Browsers scroll by whole pixels. */
    const assertAt = async (text: string, top: number) =>
      assert.ok(Math.abs((await readTop(text)) - top) <= 1, `${text} has moved`);
    await page.getByRole('tab', { name: /Messages/ }).click();
    await page.getByRole('button', { name: /^Fatou/ }).waitFor();
    await page.getByTestId('messages-loaded').evaluate((list) => list.scrollTo({ top: 50 }));
    const row = await readTop('Fatou');
    const isRead = page.waitForResponse(/mark_as_read/);
    // Playwright would first scroll up to the whole row.
    await page.mouse.click(200, row + 40);
    await isRead;

    const conversation = page.getByTestId('booking-messages-data-loaded');
    // Scrolls away from the newest message. A message from the pro must not pull the customer down
    // while they read here.
    await conversation.getByText('No 20').scrollIntoViewIfNeeded();
    const read = await readTop('No 20');
    const [push] = sandbox.state.events.proWrites(findBooking(sandbox, 'cleaning').bookingId, 'À jeudi !');
    await page.evaluate((payload) => window.standIns?.push.show(payload), push);
    await conversation.getByText('À jeudi !').waitFor();
    await assertAt('No 20', read);

    await page.getByPlaceholder('Message pour Fatou ?').fill('Merci');
    await press('Envoyer un message');
    // The customer's own message does scroll the conversation: its lower edge has to end up above
    // the bottom of the window.
    await page.waitForFunction(
      (message) => message && message.getBoundingClientRect().bottom < innerHeight,
      await conversation.getByText('Merci').and(page.locator(':not(textarea)')).elementHandle(),
    );

    await press('Retour');
    await page.getByRole('button', { name: /^Fatou.*Merci/ }).waitFor();
    // The row now shows the new message, but the list must be at the same scroll position as
    // before the conversation was opened.
    await assertAt('Fatou', row);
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
    // The amount may be followed by a non-breaking space, as is usual in French, and \s matches
    // that too.
    await page.getByText(/Votre pourboire de 5\s€ a été envoyé à Mei/).waitFor();
    const order = sandbox.state.orders.find(({ public_id }) => public_id === bookingId);
    // The tip is stored in cents, so 5 € is 500.
    assert.equal(order?.tip_amount, 500);
    assert.deepEqual(errors, []);
  });
});
