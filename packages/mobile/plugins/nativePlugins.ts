import type { ExpoConfig } from 'expo/config';
import type { BuildSettings, Settings } from '../settings.ts';
import { permissionTexts } from './permissionTexts.ts';

/** The oldest iOS that the app and its push extension run on. Expo names the oldest that it allows. */
const IOS_DEPLOYMENT_TARGET = '16.4';

/** What each outside service changes in the native projects. */
export const listNativePlugins = (settings: Settings, build: BuildSettings): ExpoConfig['plugins'] => [
  // Its extension of the iOS project must exist before the others change the project.
  [
    'onesignal-expo-plugin',
    {
      mode: settings.ENV === 'development' ? 'development' : 'production',
      smallIcons: ['./src/ui/images/assets/launch/notification.png'],
      smallIconAccentColor: '#ea663f',
      iPhoneDeploymentTarget: IOS_DEPLOYMENT_TARGET,
      // Written into the project as it is: an empty text would make the file unreadable.
      devTeam: build.APPLE_TEAM_ID || '""',
    },
  ],
  './plugins/withoutPushLocation.ts',
  // Firebase and Stripe come as Swift packages, which need dynamic frameworks.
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
  './plugins/withBackupRules.ts',
  './plugins/withExperimentsCompileSdk.ts',
  [
    '@intercom/intercom-react-native',
    {
      // Without its keys the messenger stays off.
      useManualInit: !build.INTERCOM_APP_ID,
      appId: build.INTERCOM_APP_ID,
      androidApiKey: build.INTERCOM_ANDROID_KEY,
      iosApiKey: build.INTERCOM_IOS_KEY,
      intercomRegion: 'EU',
    },
  ],
  ['@stripe/stripe-react-native', { merchantIdentifier: settings.APPLE_MERCHANT_ID, enableGooglePay: false }],
  // The token of whoever uploads the sources stays in the environment of that build.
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
  [
    'expo-image-picker',
    {
      photosPermission: permissionTexts.en.NSPhotoLibraryUsageDescription,
      cameraPermission: permissionTexts.en.NSCameraUsageDescription,
      microphonePermission: false,
    },
  ],
  [
    'expo-tracking-transparency',
    { userTrackingPermission: permissionTexts.en.NSUserTrackingUsageDescription },
  ],
];
