import { after, afterEach, it } from 'node:test';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

it('accepts an address from a slow search, and explains why a place is refused', async () => {
  const { page, sandbox } = await openApp({ route: 'LocationSelection' });
  const { press } = createActions(page);
  const field = page.getByRole('textbox');
  const { promise, resolve: respond } = Promise.withResolvers<void>();
  sandbox.injectFault('GET /localities/autocomplete', { until: promise });

  await field.click();
  await field.fill('12 rue des');
  await page.clock.runFor(20_000);
  respond();
  await press(/^12 Rue des Martyrs/);
  await page.getByRole('button', { name: 'Suivant', disabled: false }).waitFor();

  await field.click();
  await field.fill('tour eiffel');
  await press(/^Tour Eiffel/);
  await page.getByText(/^Nous n'avons pas réussi à géolocaliser votre adresse/).waitFor();
});

it('scrolls up to the error when the search for pros near an earlier address fails', async () => {
  const { page, sandbox } = await openApp({
    route: 'LocationSelection',
    customer: FRENCH_CUSTOMER,
    size: { width: 320, height: 568 },
    standIns: { textSize: 2 },
  });
  const body = { errors: ['Revenez plus tard'] };
  sandbox.mockResponse('GET /customer/pro_accounts/check_availability', { status: 422, body });
  await page.getByRole('button', { name: /Rue de la Paroisse/ }).click();
  const error = await page.getByText('Revenez plus tard').elementHandle();
  await page.waitForFunction((text) => text && text.getBoundingClientRect().top > 0, error);
});

it('does not miss a click that closes the suggestions and moves the page', async () => {
  const { page } = await openApp({ route: 'Signup', standIns: { textSize: 2 } });
  await page.getByLabel('Adresse').fill('12 rue');
  const country = page.getByRole('button', { name: /^Changer de pays/ });
  const { y = 0 } = (await country.boundingBox()) ?? {};
  await page.waitForFunction(([button, top]) => button && button.getBoundingClientRect().top < top - 300, [
    await country.elementHandle(),
    y,
  ] as const);
  await country.click({ delay: 100 });
  await page.getByRole('dialog').waitFor();
});

it('shows the last suggestions in front of the link that deletes the account', async () => {
  const { page } = await openApp({
    route: 'CustomerProfile',
    customer: FRENCH_CUSTOMER,
    standIns: { textSize: 2 },
    // Customers with bookings can't change their address.
    prepare: ({ state }) => Object.assign(state, { orders: [], potentials: [] }),
  });
  await page.getByLabel('Adresse', { exact: true }).fill('12 rue');
  await page.getByTestId('woosmap-listbox').getByRole('button').last().click();
  await page.getByTestId('woosmap-listbox').waitFor({ state: 'detached' });
});
