/**
 * The environment variables that the app reads, explained in `.env.example`. With these default values, it uses the local
 * marketplace. They are part of the bundle, where anyone can read them: never add a secret.
 */
const APP_DEFAULTS = {
  ENV: 'development',
  BITRISE_BUILD: '1',
  TOLVIK_BASE_URL: 'http://127.0.0.1:4000',
  TOLVIK_FR_WEB_URL: 'https://www.tolvik.example',
  TOLVIK_GB_WEB_URL: 'https://www.tolvik.co.example',
  HELP_CENTER_URL: 'https://help.tolvik.example',
  CALENDLY_URL: 'https://calendly.com',
  NANNY_SURVEY_URL: 'https://survey.tolvik.example/zs/nanny',
  API_BASE_PATH: '/api/v1',
  APP_AGENT: 'TolvikMobile',
  STAGING_HTTP_AUTH_CREDENTIALS: '',
  SUPPORT_EMAIL: 'support@tolvik.example',
  CHILDCARE_MANAGER: 'Camille',
  IP_API_URL: 'http://127.0.0.1:4000',
  IP_API_KEY: 'sandbox',
  WOOSMAP_API_URL: 'http://127.0.0.1:4000',
  WOOSMAP_API_KEY: 'sandbox',
  PRISMIC_API_URL: 'http://127.0.0.1:4000/cms/api/v2',
  IMAGE_CDN_URL: 'http://localhost:4000',
  AMPLITUDE_API_KEY: '',
  AMPLITUDE_EXPERIMENT_DEPLOYMENT_KEY: '',
  AMPLITUDE_EXPERIMENT_POLLING_INTERVAL_MS: '0',
  APPSFLYER_DEV_KEY: '',
  ONESIGNAL_APP_ID: '',
  SENTRY_API_KEY: '',
  GOOGLE_CLIENT_ID: '',
  APPLE_MERCHANT_ID: '',
  STRIPE_PUBLISHABLE_KEY: '',
  APPLE_STORE_CUSTOMER_APP_ID: '1',
};

/** Only needed to generate the native projects. */
const BUILD_DEFAULTS = {
  APP_IDENTIFIER: 'example.tolvik.customer',
  APPLE_TEAM_ID: '',
  GOOGLE_SERVICES_ANDROID: '',
  GOOGLE_SERVICES_IOS: '',
  FACEBOOK_APP_ID: '0',
  FACEBOOK_CLIENT_TOKEN: 'none',
  INTERCOM_APP_ID: '',
  INTERCOM_ANDROID_KEY: '',
  INTERCOM_IOS_KEY: '',
  SENTRY_ORG: '',
  SENTRY_PROJECT: '',
  UPDATES_URL: '',
  UPDATES_CERTIFICATE: '',
};

export type Settings = typeof APP_DEFAULTS;
export type BuildSettings = typeof BUILD_DEFAULTS;

const SITE = /^https?:\/\/[^\s/]+$/;
const DIGITS = /^\d+$/;

/** For settings whose wrong value would otherwise be noticed late, such as when a customer follows a link. */
const PATTERNS: { [Name in keyof (Settings & BuildSettings)]?: RegExp } = {
  ENV: /^(development|staging|production)$/,
  BITRISE_BUILD: DIGITS,
  TOLVIK_FR_WEB_URL: SITE,
  TOLVIK_GB_WEB_URL: SITE,
  HELP_CENTER_URL: SITE,
  CALENDLY_URL: SITE,
  NANNY_SURVEY_URL: /^https?:\/\/[^\s?#]+$/,
  SUPPORT_EMAIL: /^\S+@\S+$/,
  PRISMIC_API_URL: /^https?:\/\/\S+\/api\/v2$/,
  IMAGE_CDN_URL: SITE,
  AMPLITUDE_EXPERIMENT_POLLING_INTERVAL_MS: DIGITS,
  APPLE_STORE_CUSTOMER_APP_ID: DIGITS,
  FACEBOOK_APP_ID: DIGITS,
  UPDATES_URL: /^(https:\/\/\S+)?$/,
};

type Environment = Record<string, string | undefined>;

const read = <Values extends Record<string, string>>(defaults: Values, environment: Environment) => {
  const entries = Object.entries(defaults).map(
    ([name, value]) => [name, environment[name] || value] as const,
  );
  const patterns: Record<string, RegExp | undefined> = PATTERNS;
  const wrong = entries.filter(([name, value]) => patterns[name]?.test(value) === false);
  if (wrong.length > 0)
    throw new Error(`Wrong settings, see .env.example: ${wrong.map(([name]) => name).join(', ')}`);
  return Object.fromEntries(entries) as Values;
};

export const readBuildSettings = (environment: Environment) => read(BUILD_DEFAULTS, environment);

export const readSettings = (environment: Environment) => {
  // Expo does not read a variable called ENV from a .env file, so it is called APP_ENV there.
  const settings = read(APP_DEFAULTS, { ...environment, ENV: environment.APP_ENV || environment.ENV });
  // The production bundle is public, so it must not contain the password of the staging site.
  if (settings.ENV === 'production') settings.STAGING_HTTP_AUTH_CREDENTIALS = '';
  return settings;
};
