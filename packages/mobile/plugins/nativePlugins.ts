import type { ExpoConfig } from 'expo/config';
import type { BuildSettings, Settings } from '../settings.ts';

/** Used for the app and its push extension. Expo supports no lower version. */
const IOS_DEPLOYMENT_TARGET = '16.4';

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
  // Firebase and Stripe are Swift packages, which require dynamic frameworks.
  ['expo-build-properties', { ios: { useFrameworks: 'dynamic', deploymentTarget: IOS_DEPLOYMENT_TARGET } }],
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
  './plugins/withBackupRules.ts',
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
  'expo-localization',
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
