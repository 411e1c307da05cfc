import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp, readCalls } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

describe('the outside services', () => {
  it('start in a fixed order, before the first screen', async () => {
    const app = await openApp({ customer: FRENCH_CUSTOMER });
    await app.page.getByRole('tab', { name: 'Réserver' }).waitFor();
    // Only the first six calls are fixed. Whatever follows may come in any order.
    assert.deepEqual((await readCalls(app.page)).slice(0, 6), [
      'errors start',
      'push start',
      'attribution start',
      'analytics start',
      'analytics setDeviceId',
      'analytics setUserProperties',
    ]);
  });

  it('can all fail without stopping the launch', async () => {
    const app = await openApp({ customer: FRENCH_CUSTOMER, waitForLaunch: false });
    // An init script runs from the next navigation on, hence the reload below.
    await app.page.addInitScript(() => {
      const services =
        'push links analytics attribution firebase facebook messenger errors experiments social payment updates';
      let standIns: { fail: (service: string) => void } | undefined;
      Object.defineProperty(window, 'standIns', {
        get: () => standIns,
        set: (made) => {
          standIns = made;
          for (const service of services.split(' ')) made.fail(service);
        },
      });
    });
    await app.page.reload();
    await app.page.getByRole('tab', { name: 'Réserver' }).waitFor();
    assert.deepEqual(app.errors, []);
    // The service for errors fails too, yet the attempt to report to it must still be recorded.
    assert.ok((await readCalls(app.page)).includes('errors capture'));
  });
});
