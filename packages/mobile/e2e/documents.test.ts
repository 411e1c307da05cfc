import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { after, afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const openFromMenu = async (page: Page, entry: string) => {
  await page.getByRole('tab', { name: 'Compte' }).click();
  await page.getByRole('button', { name: entry }).click();
};

describe('documents and sponsorship', () => {
  it('downloads a certificate, and does not save an error response as a file', async () => {
    const app = await openApp({ customer: FRENCH_CUSTOMER });
    const { page, sandbox } = app;
    await openFromMenu(page, 'Mes attestations');
    const download = page.getByRole('button', { name: 'Télécharger' }).first();
    const [file] = await Promise.all([page.waitForEvent('download'), download.click()]);
    assert.match(file.suggestedFilename(), /^CI_tolvik_\d{4}_\p{L}+\.pdf$/u);
    assert.match(await readFile(await file.path(), 'latin1'), /^%PDF/);

    const request = sandbox.requests.findLast(({ path }) => path.endsWith('.pdf'));
    sandbox.mockResponse(`GET ${request?.path}`, {
      status: 404,
      body: { error: 'Ce document n’existe pas' },
    });
    let hasDownloadedAgain = false;
    page.on('download', () => {
      hasDownloadedAgain = true;
    });
    await download.click();
    await page.getByRole('alert').waitFor();
    assert.equal(hasDownloadedAgain, false);
    assert.deepEqual(app.errors, []);
  });

  it('shares the customer’s sponsorship code', async () => {
    const app = await openApp({ customer: FRENCH_CUSTOMER });
    await openFromMenu(app.page, 'Parrainage');
    await app.page.getByRole('button', { name: 'Partager' }).click();
    const shareButtons = app.page.getByRole('dialog').getByRole('button', { name: 'Partager' });
    await shareButtons.first().click();
    await shareButtons.last().click();
    const invitations = await app.page.evaluate(() =>
      window.standIns?.calls.filter(({ service }) => service === 'share').map(({ args }) => String(args[0])),
    );
    assert.equal(invitations?.length, 2);
    for (const invitation of invitations) assert.match(invitation, /CAMILLE5/);
    assert.deepEqual(app.errors, []);
  });
});
