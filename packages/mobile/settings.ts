/** The settings, read from the environment. The defaults run the app against the local marketplace. */
type Rule = { byDefault: string; pattern: RegExp; means: string };

const anything = /^/;
const file = (means: string): Rule => ({ byDefault: '', pattern: anything, means: `the path of ${means}` });
const key = (means: string): Rule => ({ byDefault: '', pattern: anything, means });
const address = (byDefault: string, means: string): Rule => ({
  byDefault,
  pattern: /^https?:\/\/[^\s/]+$/,
  means,
});

/** These reach the bundle, where anyone can read them: nothing secret belongs here. */
const APP_RULES = {
  ENV: {
    byDefault: 'development',
    pattern: /^(development|staging|production)$/,
    means: 'development, staging or production (APP_ENV in the file .env)',
  },
  TOLVIK_BASE_URL: address('http://127.0.0.1:4000', 'the web site, without a trailing slash'),
  TOLVIK_FR_WEB_URL: address('https://www.tolvik.example', 'the French web site'),
  TOLVIK_GB_WEB_URL: address('https://www.tolvik.co.example', 'the British web site'),
  HELP_CENTER_URL: address('https://help.tolvik.example', 'the help centre'),
  CALENDLY_URL: address('https://calendly.com', 'the service where customers book a meeting with us'),
  NANNY_SURVEY_URL: {
    byDefault: 'https://survey.tolvik.example/zs/nanny',
    pattern: /^https?:\/\/[^\s?#]+$/,
    means: 'the page where a family describes the nanny it is looking for, without a query',
  },
  API_BASE_PATH: { byDefault: '/api/v1', pattern: /^\/\S*[^/]$/, means: 'a path such as /api/v1' },
  APP_AGENT: { byDefault: 'TolvikMobile', pattern: /^\w+$/, means: 'one word' },
  BITRISE_BUILD: { byDefault: '1', pattern: /^\d+$/, means: 'the build number' },
  IP_API_URL: address('http://127.0.0.1:4000', 'the IP-geolocation service'),
  IP_API_KEY: { byDefault: 'sandbox', pattern: anything, means: 'its key' },
  WOOSMAP_API_URL: address('http://127.0.0.1:4000', 'the address search'),
  WOOSMAP_API_KEY: { byDefault: 'sandbox', pattern: anything, means: 'its key' },
  PRISMIC_API_URL: {
    byDefault: 'http://127.0.0.1:4000/cms/api/v2',
    pattern: /^https?:\/\/\S+\/api\/v2$/,
    means: 'the API of the CMS, such as https://tolvik.cdn.prismic.io/api/v2',
  },
  IMAGE_CDN_URL: address('http://localhost:4000', 'the image CDN, without the name of the account'),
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

/** What only the native projects are made with. */
const BUILD_RULES = {
  APP_IDENTIFIER: {
    byDefault: 'example.tolvik.customer',
    pattern: /^[a-z]\w*(\.[a-z]\w*)+$/i,
    means: 'the name of the app in both stores, such as example.tolvik.customer',
  },
  APPLE_TEAM_ID: {
    byDefault: '',
    pattern: /^([A-Z0-9]{10})?$/,
    means: 'the ten characters of the Apple team that signs the app',
  },
  GOOGLE_SERVICES_ANDROID: file('google-services.json, from the Firebase console'),
  GOOGLE_SERVICES_IOS: file('GoogleService-Info.plist, from the Firebase console'),
  FACEBOOK_APP_ID: { byDefault: '0', pattern: /^\d+$/, means: 'the digits of the Facebook app' },
  FACEBOOK_CLIENT_TOKEN: { byDefault: 'none', pattern: anything, means: 'its client token' },
  INTERCOM_APP_ID: key('messenger'),
  INTERCOM_ANDROID_KEY: key('messenger on Android'),
  INTERCOM_IOS_KEY: key('messenger on iOS'),
  SENTRY_ORG: key('the organisation that error reports go to'),
  SENTRY_PROJECT: key('its project'),
  UPDATES_URL: {
    byDefault: '',
    pattern: /^(https:\/\/\S+)?$/,
    means: 'the https address of updates over the air',
  },
  UPDATES_CERTIFICATE: file('the certificate that updates are signed with; without it none is fetched'),
} satisfies Record<string, Rule>;

type Environment = Record<string, string | undefined>;

const read = <Name extends string>(rules: Record<Name, Rule>, environment: Environment) => {
  const names = Object.keys(rules) as Name[];
  const settings = Object.fromEntries(
    names.map((name) => [name, environment[name] || rules[name].byDefault]),
  ) as Record<Name, string>;
  const faults = names
    .filter((name) => !rules[name].pattern.test(settings[name]))
    .map((name) => `  ${name}: expected ${rules[name].means}`);
  if (faults.length > 0) throw new Error(['These settings are wrong:', ...faults].join('\n'));
  return settings;
};

export type Settings = Record<keyof typeof APP_RULES, string>;
export type BuildSettings = Record<keyof typeof BUILD_RULES, string>;

export const readBuildSettings = (environment: Environment): BuildSettings => read(BUILD_RULES, environment);

export const readSettings = (environment: Environment): Settings => {
  // Expo refuses to read a variable called ENV from a file.
  const settings = read(APP_RULES, { ...environment, ENV: environment.APP_ENV || environment.ENV });
  // A production bundle is public: the staging site's password must not be in it.
  if (settings.ENV === 'production') settings.STAGING_HTTP_AUTH_CREDENTIALS = '';
  return settings;
};
