/*
 * Checks the order in which a flag is decided: unknown names are off, then a boolean from the
 * server wins, then the default for the country and environment applies. The string 'true' isn't a
 * boolean, so `alternate_custody` keeps its default, false.
 */
import { type Country, setCurrentCountry } from '@tolvik/common/country';
import { type Environment, initEnv } from '@/core/config/environment';
import { isFeatureActive } from './featureFlags';

it.each<[string, Country, Environment, object | undefined, boolean]>([
  ['instant_tax_credit', 'FR', 'production', undefined, true],
  ['instant_tax_credit', 'GB', 'production', undefined, false],
  ['instant_tax_credit', 'FR', 'production', { instant_tax_credit: false }, false],
  ['membership_subscription', 'GB', 'staging', {}, true],
  ['membership_subscription', 'GB', 'production', {}, false],
  ['membership_subscription', 'GB', 'production', { membership_subscription: true }, true],
  ['app_cache_universes_and_config', 'FR', 'development', undefined, false],
  ['alternate_custody', 'FR', 'development', { alternate_custody: 'true' }, false],
  ['something_newer', 'FR', 'production', { something_newer: true }, false],
])(
  'the feature %s in %s, in %s, with the server flags %j is active: %s',
  (name, country, environment, features, expected) => {
    setCurrentCountry(country);
    initEnv(environment);
    // Spreading `undefined` gives an empty object, so those rows test a server that sends no
    // flags.
    expect(isFeatureActive(name, { ...features })).toBe(expected);
  },
);
