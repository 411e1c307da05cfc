import path from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { writeStandInGoogleServices } from './plugins/googleServices.ts';
import { listNativePlugins } from './plugins/nativePlugins.ts';
import { permissionTexts } from './plugins/permissionTexts.ts';
import { listAssociatedDomains, listIntentFilters } from './plugins/webLinks.ts';
import { type BuildSettings, readBuildSettings, readSettings } from './settings.ts';

const settings = readSettings(process.env);
const build = readBuildSettings(process.env);

const standInGoogleServices = writeStandInGoogleServices(
  path.join(import.meta.dirname, '.expo/google-services'),
  build.APP_IDENTIFIER,
);

/** Only signed code may replace the code of a build. The app itself looks for it, when it comes to the foreground. */
const describeUpdates = ({ UPDATES_URL, UPDATES_CERTIFICATE }: BuildSettings): ExpoConfig['updates'] => {
  if (!UPDATES_URL || !UPDATES_CERTIFICATE) return { enabled: false };
  return {
    enabled: true,
    url: UPDATES_URL,
    checkAutomatically: 'NEVER',
    // Expo only takes a path that starts from here.
    codeSigningCertificate: path.relative(import.meta.dirname, path.resolve(UPDATES_CERTIFICATE)),
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
};

const PICTURES = './src/ui/images/assets/launch';

const config: ExpoConfig = {
  name: 'tolvik',
  slug: 'tolvik',
  version: '1.0.0',
  runtimeVersion: { policy: 'appVersion' },
  scheme: 'tolvik',
  orientation: 'portrait',
  icon: `${PICTURES}/icon.png`,
  platforms: ['ios', 'android', 'web'],
  userInterfaceStyle: 'light',
  locales: { en: { ios: permissionTexts.en }, fr: { ios: permissionTexts.fr } },
  ios: {
    bundleIdentifier: build.APP_IDENTIFIER,
    buildNumber: settings.BITRISE_BUILD,
    supportsTablet: false,
    appleTeamId: build.APPLE_TEAM_ID || undefined,
    usesAppleSignIn: true,
    associatedDomains: listAssociatedDomains(settings),
    googleServicesFile: build.GOOGLE_SERVICES_IOS || standInGoogleServices.ios,
    infoPlist: { CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: build.APP_IDENTIFIER,
    versionCode: Number(settings.BITRISE_BUILD),
    adaptiveIcon: {
      foregroundImage: `${PICTURES}/android-foreground.png`,
      backgroundImage: `${PICTURES}/android-background.png`,
      // Phones that tint their icons only look at the shape.
      monochromeImage: `${PICTURES}/android-foreground.png`,
    },
    intentFilters: listIntentFilters(settings),
    googleServicesFile: build.GOOGLE_SERVICES_ANDROID || standInGoogleServices.android,
    // Added by packages for features that the app does not use.
    blockedPermissions: [
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: `${PICTURES}/favicon.png` },
  updates: describeUpdates(build),
  plugins: listNativePlugins(settings, build),
  extra: settings,
};

export default config;
