import { after, afterEach, it } from 'node:test';
import { createActions } from './actions.ts';
import { closeApps, closeBrowser, openApp } from './openApp.ts';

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
