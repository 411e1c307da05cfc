/**
 * The settings of a build, read from the environment. The defaults run the app against the local marketplace.
 * Every value reaches the bundle, where anyone can read it: nothing secret belongs here.
 */
type Rule = { byDefault: string; pattern: RegExp; means: string };

const anything = /^/;
const key = (means: string): Rule => ({ byDefault: '', pattern: anything, means });
const address = (byDefault: string, means: string): Rule => ({
  byDefault,
  pattern: /^https?:\/\/[^\s/]+$/,
  means,
});

const RULES = {
  ENV: {
    byDefault: 'development',
    pattern: /^(development|staging|production)$/,
    means: 'development, staging or production',
  },
  TOLVIK_BASE_URL: address('http://127.0.0.1:4000', 'the web site, without a trailing slash'),
  TOLVIK_FR_WEB_URL: address('https://www.tolvik.example', 'the French web site'),
  TOLVIK_GB_WEB_URL: address('https://www.tolvik.co.example', 'the British web site'),
  HELP_CENTER_URL: address('https://help.tolvik.example', 'the help centre'),
  API_BASE_PATH: { byDefault: '/api/v1', pattern: /^\/\S*[^/]$/, means: 'a path such as /api/v1' },
  APP_AGENT: { byDefault: 'TolvikMobile', pattern: /^\w+$/, means: 'one word' },
  BITRISE_BUILD: { byDefault: '1', pattern: /^\d+$/, means: 'the build number' },
  IP_API_URL: address('http://127.0.0.1:4000', 'the IP-geolocation service'),
  IP_API_KEY: { byDefault: 'sandbox', pattern: anything, means: 'its key' },
  WOOSMAP_API_URL: address('http://127.0.0.1:4000', 'the address search'),
  WOOSMAP_API_KEY: { byDefault: 'sandbox', pattern: anything, means: 'its key' },
  AMPLITUDE_API_KEY: key('product analytics'),
  AMPLITUDE_EXPERIMENT_DEPLOYMENT_KEY: key('experiments'),
  AMPLITUDE_EXPERIMENT_POLLING_INTERVAL_MS: {
    byDefault: '0',
    pattern: /^\d+$/,
    means: 'milliseconds, 0 for never',
  },
  APPSFLYER_DEV_KEY: key('attribution'),
  ONESIGNAL_APP_ID: key('push'),
  SENTRY_API_KEY: key('error reports'),
  GOOGLE_CLIENT_ID: key('Google sign-in'),
  APPLE_CLIENT_ID: key('Sign in with Apple'),
  APPLE_MERCHANT_ID: key('Apple Pay'),
  STRIPE_PUBLISHABLE_KEY: key('payment'),
  APPLE_STORE_CUSTOMER_APP_ID: {
    byDefault: '1',
    pattern: /^\d+$/,
    means: 'the digits of the App Store listing',
  },
  SUPPORT_EMAIL: { byDefault: 'support@tolvik.example', pattern: /^\S+@\S+$/, means: 'an e-mail address' },
  CHILDCARE_MANAGER: {
    byDefault: 'Camille',
    pattern: /\S/,
    means: 'the first name that signs our childcare advice',
  },
  STAGING_HTTP_AUTH_CREDENTIALS: {
    byDefault: '',
    pattern: /^(.+:.+)?$/,
    means: 'user:password of the staging site',
  },
} satisfies Record<string, Rule>;

export type Settings = Record<keyof typeof RULES, string>;

const names = Object.keys(RULES) as (keyof Settings)[];

export const readSettings = (environment: Record<string, string | undefined>): Settings => {
  const settings = Object.fromEntries(
    names.map((name) => [name, environment[name] || RULES[name].byDefault]),
  ) as Settings;
  const faults = names.filter((name) => !RULES[name].pattern.test(settings[name]));
  if (faults.length > 0)
    throw new Error(
      ['These settings are wrong:', ...faults.map((name) => `  ${name}: expected ${RULES[name].means}`)].join(
        '\n',
      ),
    );
  // A production bundle is public: the staging site's password must not be in it.
  if (settings.ENV === 'production') settings.STAGING_HTTP_AUTH_CREDENTIALS = '';
  return settings;
};
