import type { ExpoConfig } from 'expo/config';
import type { BuildSettings, Settings } from '../settings.ts';

/** Used for the app and its push extension. Expo supports no lower version. */
const IOS_DEPLOYMENT_TARGET = '16.4';

/** R8 only shrinks release builds, so debug builds work without these rules. */
const PROGUARD_RULES = [
  // Stripe refers to an optional package that adds cards to Google Pay.
  '-dontwarn com.stripe.android.pushProvisioning.**',
  // The documentation of the attribution SDK requires these.
  '-keep class com.appsflyer.** { *; }',
  '-keep class kotlin.jvm.internal.** { *; }',
  '-keep public class com.android.installreferrer.** { *; }',
].join('\n');

/** The config plugins that set up the native projects. */
export const listNativePlugins = (settings: Settings, build: BuildSettings): ExpoConfig['plugins'] => [
  // First in the list: it creates a push extension, which the other plugins expect in the iOS project.
  [
    'onesignal-expo-plugin',
    {
      mode: settings.ENV === 'development' ? 'development' : 'production',
      smallIcons: ['./src/ui/images/assets/launch/notification.png'],
      smallIconAccentColor: '#ea663f',
      iPhoneDeploymentTarget: IOS_DEPLOYMENT_TARGET,
      // The plugin writes the value without quotes, and an empty value would make the project file invalid.
      devTeam: build.APPLE_TEAM_ID || '""',
    },
  ],
  './plugins/withoutPushLocation.ts',
  [
    'expo-build-properties',
    {
      // Firebase and Stripe are Swift packages, which require dynamic frameworks.
      ios: { useFrameworks: 'dynamic', deploymentTarget: IOS_DEPLOYMENT_TARGET },
      android: { extraProguardRules: PROGUARD_RULES },
    },
  ],
  '@react-native-firebase/app',
  './plugins/withFirebaseStart.ts',
  '@react-native-firebase/messaging',
  '@react-native-google-signin/google-signin',
  [
    'react-native-fbsdk-next',
    {
      appID: build.FACEBOOK_APP_ID,
      clientToken: build.FACEBOOK_CLIENT_TOKEN,
      displayName: 'Tolvik',
      scheme: `fb${build.FACEBOOK_APP_ID}`,
      isAutoInitEnabled: true,
      autoLogAppEventsEnabled: false,
    },
  ],
  'react-native-appsflyer',
  './plugins/withLinkHandlers.ts',
  './plugins/withLinksFollowedOnce.ts',
  './plugins/withOwnManifestValues.ts',
  './plugins/withSharedFileProvider.ts',
  './plugins/withExperimentsCompileSdk.ts',
  [
    '@intercom/intercom-react-native',
    {
      // Without keys, the messenger is not started.
      useManualInit: !build.INTERCOM_APP_ID,
      appId: build.INTERCOM_APP_ID,
      androidApiKey: build.INTERCOM_ANDROID_KEY,
      iosApiKey: build.INTERCOM_IOS_KEY,
      intercomRegion: 'EU',
    },
  ],
  ['@stripe/stripe-react-native', { merchantIdentifier: settings.APPLE_MERCHANT_ID, enableGooglePay: false }],
  // Uploading source maps requires a secret token, which is only set in the environment of release builds.
  [
    '@sentry/react-native',
    {
      organization: build.SENTRY_ORG,
      project: build.SENTRY_PROJECT,
      disableAutoUpload: !process.env.SENTRY_AUTH_TOKEN,
    },
  ],
  'expo-apple-authentication',
  // The texts are only French and English. Without this, Android mirrors the layout on phones in Arabic or Hebrew.
  ['expo-localization', { supportsRTL: false }],
  'expo-font',
  [
    'expo-splash-screen',
    { image: './src/ui/images/assets/launch/splash.png', imageWidth: 120, backgroundColor: '#ffffff' },
  ],
  ['expo-secure-store', { faceIDPermission: false }],
  // Also requests the microphone on Android, for voice messages to customer service.
  'expo-image-picker',
  'expo-tracking-transparency',
];
