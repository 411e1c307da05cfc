/** A setting from an environment variable. With the default values, the app uses the local marketplace. */
type Rule = { defaultValue: string; pattern: RegExp; description: string };

const ANY_TEXT = /^/;
const file = (description: string): Rule => ({
  defaultValue: '',
  pattern: ANY_TEXT,
  description: `the path of ${description}`,
});
const key = (description: string): Rule => ({ defaultValue: '', pattern: ANY_TEXT, description });
const url = (defaultValue: string, description: string): Rule => ({
  defaultValue,
  pattern: /^https?:\/\/[^\s/]+$/,
  description: `a URL without a path or a trailing slash, for ${description}`,
});

/** These settings are part of the bundle, where anyone can read them: never add a secret. */
const APP_RULES = {
  ENV: {
    defaultValue: 'development',
    pattern: /^(development|staging|production)$/,
    description: 'development, staging or production (APP_ENV in the file .env)',
  },
  TOLVIK_BASE_URL: url('http://127.0.0.1:4000', 'the web site'),
  TOLVIK_FR_WEB_URL: url('https://www.tolvik.example', 'the French web site'),
  TOLVIK_GB_WEB_URL: url('https://www.tolvik.co.example', 'the British web site'),
  HELP_CENTER_URL: url('https://help.tolvik.example', 'the help centre'),
  CALENDLY_URL: url('https://calendly.com', 'the service where customers book a meeting with us'),
  NANNY_SURVEY_URL: {
    defaultValue: 'https://survey.tolvik.example/zs/nanny',
    pattern: /^https?:\/\/[^\s?#]+$/,
    description: 'the page where a family describes the nanny it is looking for, without a query',
  },
  API_BASE_PATH: { defaultValue: '/api/v1', pattern: /^\/\S*[^/]$/, description: 'a path such as /api/v1' },
  APP_AGENT: { defaultValue: 'TolvikMobile', pattern: /^\w+$/, description: 'one word' },
  BITRISE_BUILD: { defaultValue: '1', pattern: /^\d+$/, description: 'the build number' },
  IP_API_URL: url('http://127.0.0.1:4000', 'the IP-geolocation service'),
  IP_API_KEY: { defaultValue: 'sandbox', pattern: ANY_TEXT, description: 'its key' },
  WOOSMAP_API_URL: url('http://127.0.0.1:4000', 'the address search'),
  WOOSMAP_API_KEY: { defaultValue: 'sandbox', pattern: ANY_TEXT, description: 'its key' },
  PRISMIC_API_URL: {
    defaultValue: 'http://127.0.0.1:4000/cms/api/v2',
    pattern: /^https?:\/\/\S+\/api\/v2$/,
    description: 'the API of the CMS, such as https://tolvik.cdn.prismic.io/api/v2',
  },
  IMAGE_CDN_URL: url('http://localhost:4000', 'the image CDN, without the name of the account'),
  AMPLITUDE_API_KEY: key('product analytics'),
  AMPLITUDE_EXPERIMENT_DEPLOYMENT_KEY: key('experiments'),
  AMPLITUDE_EXPERIMENT_POLLING_INTERVAL_MS: {
    defaultValue: '0',
    pattern: /^\d+$/,
    description: 'milliseconds, 0 for never',
  },
  APPSFLYER_DEV_KEY: key('attribution'),
  ONESIGNAL_APP_ID: key('push'),
  SENTRY_API_KEY: key('error reports'),
  GOOGLE_CLIENT_ID: key('Google sign-in'),
  APPLE_MERCHANT_ID: key('Apple Pay'),
  STRIPE_PUBLISHABLE_KEY: key('payment'),
  APPLE_STORE_CUSTOMER_APP_ID: {
    defaultValue: '1',
    pattern: /^\d+$/,
    description: 'the digits of the App Store listing',
  },
  SUPPORT_EMAIL: {
    defaultValue: 'support@tolvik.example',
    pattern: /^\S+@\S+$/,
    description: 'an e-mail address',
  },
  CHILDCARE_MANAGER: {
    defaultValue: 'Camille',
    pattern: /\S/,
    description: 'the first name that signs our childcare advice',
  },
  STAGING_HTTP_AUTH_CREDENTIALS: {
    defaultValue: '',
    pattern: /^(.+:.+)?$/,
    description: 'user:password of the staging site',
  },
} satisfies Record<string, Rule>;

/** Settings that are only needed to generate the native projects. */
const BUILD_RULES = {
  APP_IDENTIFIER: {
    defaultValue: 'example.tolvik.customer',
    pattern: /^[a-z]\w*(\.[a-z]\w*)+$/i,
    description: 'the name of the app in both stores, such as example.tolvik.customer',
  },
  APPLE_TEAM_ID: {
    defaultValue: '',
    pattern: /^([A-Z0-9]{10})?$/,
    description: 'the ten characters of the Apple team that signs the app',
  },
  GOOGLE_SERVICES_ANDROID: file('google-services.json, from the Firebase console'),
  GOOGLE_SERVICES_IOS: file('GoogleService-Info.plist, from the Firebase console'),
  FACEBOOK_APP_ID: { defaultValue: '0', pattern: /^\d+$/, description: 'the digits of the Facebook app' },
  FACEBOOK_CLIENT_TOKEN: { defaultValue: 'none', pattern: ANY_TEXT, description: 'its client token' },
  INTERCOM_APP_ID: key('messenger'),
  INTERCOM_ANDROID_KEY: key('messenger on Android'),
  INTERCOM_IOS_KEY: key('messenger on iOS'),
  SENTRY_ORG: key('the organisation that error reports go to'),
  SENTRY_PROJECT: key('its project'),
  UPDATES_URL: {
    defaultValue: '',
    pattern: /^(https:\/\/\S+)?$/,
    description: 'the https address of updates over the air',
  },
  UPDATES_CERTIFICATE: file(
    'the certificate for the signature of updates; without it, the app does not look for updates',
  ),
} satisfies Record<string, Rule>;

type Environment = Record<string, string | undefined>;

const read = <Name extends string>(rules: Record<Name, Rule>, environment: Environment) => {
  const names = Object.keys(rules) as Name[];
  const settings = Object.fromEntries(
    names.map((name) => [name, environment[name] || rules[name].defaultValue]),
  ) as Record<Name, string>;
  const errors = names
    .filter((name) => !rules[name].pattern.test(settings[name]))
    .map((name) => `  ${name}: expected ${rules[name].description}`);
  if (errors.length > 0) throw new Error(['These settings are wrong:', ...errors].join('\n'));
  return settings;
};

export type Settings = Record<keyof typeof APP_RULES, string>;
export type BuildSettings = Record<keyof typeof BUILD_RULES, string>;

export const readBuildSettings = (environment: Environment): BuildSettings => read(BUILD_RULES, environment);

export const readSettings = (environment: Environment): Settings => {
  // Expo does not read a variable called ENV from a .env file, so it is called APP_ENV there.
  const settings = read(APP_RULES, { ...environment, ENV: environment.APP_ENV || environment.ENV });
  // The production bundle is public, so it must not contain the password of the staging site.
  if (settings.ENV === 'production') settings.STAGING_HTTP_AUTH_CREDENTIALS = '';
  return settings;
};
