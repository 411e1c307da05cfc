/*
 * Decides whether a feature is on, from the server flags and a table of defaults by country and,
 * for some features, by environment. The table also defines which names exist: `Feature` is
 * derived from its keys.
 */
import { type Country, getCurrentCountry } from '@tolvik/common/country';
import { type Environment, getEnv } from '@/core/config/environment';
import type { FeatureList } from '@/data/endpoints/features';

type Flag = boolean | Record<Environment, boolean>;

const inAllCountries = (value: Flag): Record<Country, Flag> => ({ FR: value, GB: value });

const NOT_IN_PRODUCTION = { development: true, staging: true, production: false };
const NOT_IN_DEVELOPMENT = { development: false, staging: true, production: true };

/** The features that this version contains, with their defaults. The server can turn each of them on or off. */
const DEFAULTS = {
  instant_tax_credit: { FR: true, GB: false },
  instant_tax_credit_childcare: { FR: true, GB: false },
  cleaning_once_a_month_frequency: { FR: true, GB: false },
  alternate_custody: inAllCountries(false),
  app_pause_recurrence: inAllCountries(NOT_IN_PRODUCTION),
  app_cache_universes_and_config: inAllCountries(NOT_IN_DEVELOPMENT),
  membership_subscription: inAllCountries(NOT_IN_PRODUCTION),
  membership_cleaning: inAllCountries(NOT_IN_PRODUCTION),
  membership_cleaning_paid_subscription: inAllCountries(NOT_IN_PRODUCTION),
} satisfies Record<string, Record<Country, Flag>>;

export type Feature = keyof typeof DEFAULTS;

/**
 * `Object.hasOwn` ignores inherited keys, so a name such as 'toString' isn't taken for a feature.
 */
const isFeature = (name: string): name is Feature => Object.hasOwn(DEFAULTS, name);

export const isFeatureActive = (name: string, features?: FeatureList): boolean => {
  if (!isFeature(name)) return false;
  // Before the flags have loaded, `features` is undefined and the default applies.
  const serverValue = features?.[name];
  if (typeof serverValue === 'boolean') return serverValue;
  const defaultValue: Flag = DEFAULTS[name][getCurrentCountry()];
  // For example, `membership_subscription` in GB without a server value finds `NOT_IN_PRODUCTION`,
  // which gives true in staging and false in production.
  return typeof defaultValue === 'boolean' ? defaultValue : defaultValue[getEnv()];
};
