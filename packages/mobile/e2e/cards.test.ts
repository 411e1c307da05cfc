/*
 * Adds and removes cards in the account tab, each with one failure before it succeeds. The steps
 * build on each other: card 4242 is added before 1881 is removed, and the last check expects 4242
 * to be the customer's only card.
 */
import assert from 'node:assert/strict';
import { after, afterEach, it } from 'node:test';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

it('adds a card in the account tab, and removes another one', async () => {
  const app = await openApp({ customer: FRENCH_CUSTOMER });
  const { page, sandbox } = app;
  // Takes the last match in the page, because a click on a locator that fits several buttons
  // throws an error.
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await page.getByRole('tab', { name: 'Compte' }).click();
  await press('Moyens de paiement');
  await page.getByText('1881').waitFor();

  await press('Ajouter une carte bancaire');
  const number = page.getByPlaceholder('1234 1234 1234 1234');
  await number.fill('4242');
  await page.getByRole('button', { name: /^Ajouter\s*$/, disabled: true }).waitFor();
  await number.fill('4242 4242 4242 4242');
  // Has to be set before the button is pressed. It affects one attempt, as the second press
  // succeeds.
  await page.evaluate(() =>
    window.standIns?.payment.answer('confirmSetupIntent', { error: 'Votre carte a été refusée.' }),
  );
  await press(/^Ajouter\s*$/);
  await page.getByText('Votre carte a été refusée.').waitFor();
  // A refused card must not reach the server.
  assert.equal(sandbox.requests.filter(({ method }) => method === 'POST').length, 0);
  await press(/^Ajouter\s*$/);
  await page.getByText('•••• 4242').waitFor();

  const toast = page.getByText('Votre nouvelle carte a bien été ajoutée.');
  await toast.waitFor();
  await press(/^Supprimer la carte bancaire CB/);
  await page.getByRole('dialog').waitFor();
  assert.equal(await toast.isVisible(), false, 'The toast covers the buttons of the dialog');
  // Used once, so that the second press really deletes the card.
  const refusal = { status: 503, body: { errors: ['Cette carte paie une réservation'] }, times: 1 };
  sandbox.mockResponse('DELETE /customer/credit_cards/:id', refusal);
  await press(/^Supprimer$/);
  await page.getByText('Cette carte paie une réservation').waitFor();
  await press(/^Supprimer$/);
  // The dialog also contains the card's digits while it is closing.
  await page.getByText('1881').first().waitFor({ state: 'detached' });
  assert.deepEqual(
    sandbox.state.creditCards.filter(({ customer }) => customer === 'cus_camille').map((card) => card.last_4),
    ['4242'],
  );
  assert.deepEqual(app.errors, []);
});
