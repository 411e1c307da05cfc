import { type Country, getCurrentCountry } from '@tolvik/common/country';
import { type Environment, getEnv } from '@/data/config/environment';
import type { FeatureList } from '@/data/endpoints/features';

type Switch = boolean | Record<Environment, boolean>;

const everywhere = (value: Switch): Record<Country, Switch> => ({ FR: value, GB: value });

const NOT_IN_PRODUCTION = { development: true, staging: true, production: false };
const NOT_IN_DEVELOPMENT = { development: false, staging: true, production: true };

/** What this version of the app can do. The server may switch each of these on or off, and no other. */
const SWITCHES = {
  instant_tax_credit: { FR: true, GB: false },
  instant_tax_credit_childcare: { FR: true, GB: false },
  cleaning_once_a_month_frequency: { FR: true, GB: false },
  alternate_custody: everywhere(false),
  app_pause_recurrence: everywhere(NOT_IN_PRODUCTION),
  app_cache_universes_and_config: everywhere(NOT_IN_DEVELOPMENT),
  membership_subscription: everywhere(NOT_IN_PRODUCTION),
  membership_cleaning: everywhere(NOT_IN_PRODUCTION),
  membership_cleaning_paid_subscription: everywhere(NOT_IN_PRODUCTION),
} satisfies Record<string, Record<Country, Switch>>;

export type Feature = keyof typeof SWITCHES;

const isFeature = (name: string): name is Feature => Object.hasOwn(SWITCHES, name);

export const isFeatureActive = (name: string, features?: FeatureList): boolean => {
  if (!isFeature(name)) return false;
  const fromServer = features?.[name];
  if (typeof fromServer === 'boolean') return fromServer;
  const ours: Switch = SWITCHES[name][getCurrentCountry()];
  return typeof ours === 'boolean' ? ours : ours[getEnv()];
};
