import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import {
  BRITISH_CUSTOMER,
  closeApps,
  closeBrowser,
  FRENCH_CUSTOMER,
  openApp,
  readCalls,
  waitForRoute,
} from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

describe('the sections of the home screen', () => {
  it('open the bookings that need an answer, and the next session', async () => {
    const app = await openApp({ customer: FRENCH_CUSTOMER, standIns: { push: { granted: true } } });
    const visit = async (name: string, screen: string, notification?: string) => {
      await app.page.getByRole('button', { name }).click();
      await waitForRoute(app.page, 'BookingShow', { screen, ...(notification && { notification }) });
      await app.page.getByRole('button', { name: 'Retour' }).click();
      await waitForRoute(app.page, 'Home');
    };
    await visit('Nouveau message', 'BookingMessages');
    await visit('Une autre disponibilité ?', 'BookingInfos');
    await visit('Voir ma rencontre gratuite', 'BookingInfos');
    assert.deepEqual(app.errors, []);
  });

  it('start a booking from the news, from an article and from a popular service', async () => {
    const app = await openApp({ language: 'en', country: 'GB', customer: BRITISH_CUSTOMER });
    await app.page.getByRole('button', { name: 'Read' }).first().click();
    await waitForRoute(app.page, 'NewsfeedArticle');
    await app.page.getByText('the floor comes last', { exact: false }).waitFor();
    await app.page.getByRole('button', { name: 'Book', exact: true }).click();
    await waitForRoute(app.page, 'LocationSelection');
    assert.equal(await app.page.evaluate(() => window.app?.getBasket().universe), 'cleaning');

    await app.page.evaluate(() => window.app?.open('Home'));
    await app.page.getByRole('button', { name: 'Book', exact: true }).click();
    await waitForRoute(app.page, 'LocationSelection');
    assert.equal(await app.page.evaluate(() => window.app?.getBasket().universe), 'massage');

    await app.page.evaluate(() => window.app?.open('Home'));
    await app.page
      .getByRole('button', { name: /^spotlight/ })
      .first()
      .click();
    await waitForRoute(app.page, 'LocationSelection');
    assert.equal(await app.page.evaluate(() => window.app?.getBasket().universe), 'haircut');
  });

  it('show a notice if an article leads to a closed universe', async () => {
    const app = await openApp({
      language: 'en',
      prepare: ({ state }) => {
        state.settings.customer.potentials_creation = {
          disabled_universes: ['cleaning'],
          title: 'No cleanings this week',
          message: 'See you on Monday!',
        };
      },
    });
    await app.page.getByRole('button', { name: 'Read' }).first().click();
    await app.page.getByRole('button', { name: 'Book', exact: true }).click();
    await app.page.getByRole('dialog', { name: 'No cleanings this week' }).waitFor();
  });

  it('say in the customer’s language that there is no connection to load an article', async () => {
    const { page, sandbox } = await openApp();
    const article = page.getByRole('button', { name: 'Lire' }).first();
    await article.waitFor();
    sandbox.injectFault('GET /cms/api/v2/documents/search', { drop: true });
    await article.click();
    await page.getByText(/^Erreur de connexion/).waitFor();
  });

  it('explain why to trust Tolvik, and open the messenger', async () => {
    const app = await openApp({ language: 'en', customer: FRENCH_CUSTOMER });
    for (const [row, title] of [
      ['Easy and secure booking', 'How does it work?'],
      ['Vetted pros near you', 'The best pros near you'],
      ['Free cancellation', 'No longer available for your session?'],
      ['Insured by Tolvik', 'Insured by Tolvik'],
    ]) {
      await app.page.getByRole('button', { name: row }).click();
      const dialog = app.page.getByRole('dialog', { name: title });
      await dialog.getByRole('button', { name: 'Ok, got it!' }).click();
      await dialog.waitFor({ state: 'detached' });
    }
    await app.page.getByRole('button', { name: 'Contact us' }).click();
    assert.ok((await readCalls(app.page)).includes('messenger showConversations'));
  });

  it('still appear when the requests of other sections fail', async () => {
    const app = await openApp({
      language: 'en',
      customer: FRENCH_CUSTOMER,
      standIns: { cms: { 'en-FR': 'fail' } },
      prepare: (sandbox) => {
        for (const list of ['messages/orders_latest', 'notifications', 'bookings/next'])
          sandbox.injectFault(`GET /customer/${list}`, { drop: true });
      },
    });
    await app.page.getByText('Next session').waitFor();
    assert.equal(await app.page.getByText('What’s new?').count(), 0);
    await app.page.getByRole('button', { name: 'Cleaning', exact: true }).click();
    await waitForRoute(app.page, 'LocationSelection');
    assert.deepEqual(app.errors, []);
  });
});

describe('the dialogs on the home screen', () => {
  it('ask for permission to send notifications, and send the push id to the marketplace', async () => {
    const app = await openApp({
      language: 'en',
      customer: FRENCH_CUSTOMER,
      standIns: { push: { requestable: true, id: 'phone-1' } },
    });
    await app.page.evaluate(() => window.standIns?.push.permission('granted'));
    const dialog = app.page.getByRole('dialog', { name: 'Notifications' });
    await dialog.getByRole('button', { name: 'Activate' }).click();
    await dialog.waitFor({ state: 'detached' });
    assert.equal(await app.page.getByRole('dialog').count(), 0);
    const updates = app.sandbox.requests.filter(({ method, path }) => `${method} ${path}` === 'PUT /user');
    assert.match(JSON.stringify(updates.at(-1)?.body), /phone-1/);
  });

  it('ask for a store rating and then for feedback', async () => {
    const app = await openApp({
      language: 'en',
      customer: FRENCH_CUSTOMER,
      standIns: { push: { granted: true } },
      storage: { NPS_LAST_UPDATE: '2026-01-15T10:00:00.000+01:00' },
      prepare: ({ state }) => {
        const camille = state.accounts.findByEmail(FRENCH_CUSTOMER.email);
        const order = state.orders.find(
          ({ stage, customer }) => stage === 'Done' && customer === camille?.user.public_id,
        );
        if (order) state.events.sessionIsRated(order.public_id, '5');
      },
    });
    const survey = app.page.getByRole('dialog', { name: 'What do you think of the Tolvik app?' });
    const rating = app.page.getByRole('dialog', { name: 'Rate us' });
    await rating.getByRole('button', { name: 'Later' }).click();
    await rating.waitFor({ state: 'detached' });

    await survey.getByRole('radio', { name: '9' }).click();
    await survey.getByRole('button', { name: 'Next' }).click();
    // Types as slowly as a person: two presses of "Next" within half a second count as one.
    await app.page.getByRole('textbox').pressSequentially('More cats', { delay: 60 });
    const isSent = app.page.waitForResponse(/net_promoter_scores/);
    await app.page.getByRole('button', { name: 'Next' }).click();
    await app.page.getByText('Thank you, your feedback is important to us!').waitFor();
    await isSent;
    await app.page.getByRole('button', { name: 'Close', exact: true }).last().click();
    const answer = app.sandbox.requests.find(({ path }) => path === '/net_promoter_scores');
    assert.deepEqual(answer?.body, { score: 9, comment: 'More cats' });
  });
});
