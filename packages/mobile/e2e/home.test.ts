import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import {
  closeApps,
  closeBrowser,
  FRENCH_CUSTOMER,
  getRoute,
  openApp,
  openLink,
  waitForRoute,
} from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

describe('the home screen', () => {
  it('greets the customer, and starts a booking from a button or a link', async () => {
    const app = await openApp({ customer: FRENCH_CUSTOMER });
    const goBack = async () => {
      await app.page.getByRole('button', { name: 'Retour' }).click();
      await waitForRoute(app.page, 'Home');
    };
    await app.page.getByText('Bonjour Camille,').waitFor();
    const names = ['Ménage', "Garde d'enfants", 'Coiffure', 'Beauté', 'Massage', 'Coach sportif'];
    const buttons = await app.page
      .getByRole('button')
      .evaluateAll((found) => found.map((button) => button.getAttribute('aria-label') ?? ''));
    assert.deepEqual(
      buttons.filter((button) => names.includes(button)),
      names,
    );
    // The pictures of the services are emojis. Without this font, some computers show empty boxes.
    await app.page.waitForFunction(() =>
      [...document.fonts].some(({ family, status }) => family === 'Emoji' && status === 'loaded'),
    );

    await app.page.getByRole('button', { name: 'Coiffure', exact: true }).click();
    await waitForRoute(app.page, 'LocationSelection');
    await goBack();

    await openLink(app.page, 'https://www.tolvik.example/massage-domicile/reservation');
    await waitForRoute(app.page, 'LocationSelection');
    await goBack();
    assert.deepEqual(app.errors, []);
  });

  it('explains why a universe is closed, also after a link to it, and starts no booking', async () => {
    const app = await openApp({
      language: 'en',
      country: 'GB',
      link: 'https://www.tolvik.co.example/massage-domicile/reservation',
      prepare: ({ state }) => {
        state.settings.customer.potentials_creation = {
          disabled_universes: ['massage'],
          title: 'No massages this week',
          message: 'Our pros are on holiday.\nSee you on Monday!',
        };
      },
    });
    const notice = app.page.getByRole('dialog', { name: 'No massages this week' });
    await notice.getByText('See you on Monday!', { exact: true }).waitFor();
    await notice.getByRole('button', { name: 'Close' }).click();
    await notice.waitFor({ state: 'detached' });

    await app.page.getByRole('button', { name: 'Massage', exact: true }).click();
    await notice.waitFor();
    assert.equal(await getRoute(app.page), 'Home');
  });
});
