import path from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { writeFakeGoogleServices } from './plugins/googleServices.ts';
import { listNativePlugins } from './plugins/nativePlugins.ts';
import { permissionTexts } from './plugins/permissionTexts.ts';
import { listAssociatedDomains, listIntentFilters } from './plugins/webLinks.ts';
import { type BuildSettings, readBuildSettings, readSettings } from './settings.ts';

const settings = readSettings(process.env);
const build = readBuildSettings(process.env);

const fakeGoogleServices = writeFakeGoogleServices(
  path.join(import.meta.dirname, '.expo/google-services'),
  build.APP_IDENTIFIER,
);

/** Updates over the air must be signed. */
const describeUpdates = ({ UPDATES_URL, UPDATES_CERTIFICATE }: BuildSettings): ExpoConfig['updates'] => {
  if (!UPDATES_URL || !UPDATES_CERTIFICATE) return { enabled: false };
  return {
    enabled: true,
    url: UPDATES_URL,
    // The app checks for updates itself, except after an update that crashes before the app can check.
    checkAutomatically: 'ON_ERROR_RECOVERY',
    // Expo requires a path relative to this file.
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
    googleServicesFile: build.GOOGLE_SERVICES_IOS || fakeGoogleServices.ios,
    infoPlist: { CFBundleAllowMixedLocalizations: true, ...permissionTexts.en },
  },
  android: {
    package: build.APP_IDENTIFIER,
    versionCode: Number(settings.BITRISE_BUILD),
    adaptiveIcon: {
      foregroundImage: `${PICTURES}/android-foreground.png`,
      backgroundImage: `${PICTURES}/android-background.png`,
      // Android only uses the shape when it tints the icon.
      monochromeImage: `${PICTURES}/android-foreground.png`,
    },
    intentFilters: listIntentFilters(settings),
    googleServicesFile: build.GOOGLE_SERVICES_ANDROID || fakeGoogleServices.android,
    // Packages request these permissions for features that the app does not use.
    blockedPermissions: [
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: `${PICTURES}/favicon.png` },
  updates: describeUpdates(build),
  plugins: listNativePlugins(settings, build),
  extra: settings,
};

export default config;
