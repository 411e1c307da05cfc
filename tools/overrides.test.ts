import { overrides } from '../package.json';
import { dependencies } from '../packages/mobile/package.json';

/** Otherwise npm keeps the overridden version after an update in the app's package.json, and reports no problem. */
it('overrides packages of the app with the same version', () => {
  const own = Object.entries(overrides).filter(([name]) => name in dependencies);
  expect(dependencies).toMatchObject(Object.fromEntries(own));
});
