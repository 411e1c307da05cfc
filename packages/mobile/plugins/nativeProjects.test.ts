import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { permissionTexts } from './permissionTexts';

const app = path.join(__dirname, '..');
const SOURCES = ['package.json', 'app.config.ts', 'settings.ts', 'plugins', 'src/ui/images/assets/launch'];

const ANDROID_MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const CERTIFICATE = 'certificate.pem';

let project: string;
let manifestWithCertificate: string;

/** Generates the native projects in a temporary folder, so that the developer's `ios` and `android` folders stay unchanged. */
beforeAll(() => {
  project = mkdtempSync(path.join(tmpdir(), 'native-projects-'));
  for (const source of SOURCES)
    cpSync(path.join(app, source), path.join(project, source), { recursive: true });
  symlinkSync(path.join(app, '../../node_modules'), path.join(project, 'node_modules'), 'junction');
  writeFileSync(path.join(project, CERTIFICATE), 'certificate');
  const env = {
    ...process.env,
    APPLE_TEAM_ID: '',
    UPDATES_URL: 'https://updates.tolvik.example',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    CI: '1',
  };
  const expo = require.resolve('expo/bin/cli');
  const generate = (mode: string, UPDATES_CERTIFICATE: string) =>
    execFileSync(process.execPath, [expo, 'prebuild', '--no-install', mode], {
      cwd: project,
      stdio: 'pipe',
      env: { ...env, UPDATES_CERTIFICATE },
    });
  generate('--clean', CERTIFICATE);
  manifestWithCertificate = read(ANDROID_MANIFEST);
  // The second time, the plugins change files that they have already changed.
  generate('--no-clean', '');
});
afterAll(() => rmSync(project, { recursive: true }));

const read = (file: string) => readFileSync(path.join(project, file), 'utf8');

/** Expo generates no iOS project on Windows. */
const isGenerated = (file: string) => process.platform !== 'win32' || !file.startsWith('ios/');

/** Native settings that an update of a package could remove. */
const SETTINGS: [effect: string, file: string, texts: string[]][] = [
  [
    'keep the token out of backups',
    ANDROID_MANIFEST,
    [
      'android:fullBackupContent="@xml/secure_store_backup_rules"',
      'android:dataExtractionRules="@xml/secure_store_data_extraction_rules"',
      'tools:replace="android:fullBackupContent,android:dataExtractionRules,android:supportsRtl"',
    ],
  ],
  [
    'keep the layout from left to right on Android phones in Arabic or Hebrew',
    ANDROID_MANIFEST,
    ['android:supportsRtl="false"'],
  ],
  [
    'let R8 shrink the Android release',
    'android/app/proguard-rules.pro',
    [
      '-dontwarn com.stripe.android.pushProvisioning.**\n',
      '-keep class com.appsflyer.** { *; }\n',
      '-keep class kotlin.jvm.internal.** { *; }\n',
      '-keep public class com.android.installreferrer.** { *; }\n',
    ],
  ],
  [
    'never ask for the customer’s location',
    ANDROID_MANIFEST,
    ['android:name="android.permission.ACCESS_COARSE_LOCATION" tools:node="remove"'],
  ],
  [
    'let customers send pictures and voice messages to customer service on Android',
    ANDROID_MANIFEST,
    [
      'android:name="android.permission.READ_EXTERNAL_STORAGE" android:maxSdkVersion="32"',
      'android:name="android.permission.RECORD_AUDIO"/>',
    ],
  ],
  [
    'keep only the file provider of the web view',
    ANDROID_MANIFEST,
    [
      'android:name="com.reactnativestripesdk.StripeFileProvider" tools:node="remove"',
      'android:name="com.reactnativecommunity.webview.RNCWebViewFileProvider"',
      'android:resource="@xml/shared_folders" tools:replace="android:resource"',
    ],
  ],
  [
    'explain why the app uses the microphone and saves pictures, because iOS would end it otherwise',
    'ios/tolvik/Info.plist',
    ['<key>NSMicrophoneUsageDescription</key>', '<key>NSPhotoLibraryAddUsageDescription</key>'],
  ],
  ...(['en', 'fr'] as const).map((language): [string, string, string[]] => [
    `explain every permission of iPhones in the customer’s language (${language})`,
    `ios/tolvik/Supporting/${language}.lproj/InfoPlist.strings`,
    Object.entries(permissionTexts[language]).map(([key, text]) => `"${key}" = "${text}";`),
  ]),
  [
    'open a link only once on Android, but keep a link that arrives while the app starts',
    'android/app/src/main/java/example/tolvik/customer/MainActivity.kt',
    [
      'import android.content.Intent\n',
      '  override fun onCreate(savedInstanceState: Bundle?) {\n    // Android keeps',
      'if (savedInstanceState != null || isFromHistory) intent.data = null',
      'setIntent(intent)',
    ],
  ],
  [
    'install no updates without a certificate for their signature',
    ANDROID_MANIFEST,
    ['android:name="expo.modules.updates.ENABLED" android:value="false"'],
  ],
  [
    'compile the experiments SDK for the same Android version as the app',
    'android/build.gradle',
    ['ext.ExperimentReactNativeClient_compileSdkVersion = ext.compileSdkVersion'],
  ],
  [
    'use the light theme in dark mode',
    'android/app/src/main/res/values/strings.xml',
    ['name="expo_system_ui_user_interface_style" translatable="false">light<'],
  ],
  [
    'leave the location out of the push SDK',
    'ios/Podfile',
    ["ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'", "  pod 'OneSignalXCFramework/OneSignal',"],
  ],
  [
    'start Firebase, and tell the attribution SDK about links',
    'ios/tolvik/AppDelegate.swift',
    [
      'FirebaseApp.configure()',
      'AppsFlyerAttribution.shared().handleOpen(url, options: options)',
      'AppsFlyerAttribution.shared().continue(userActivity, restorationHandler: nil)',
    ],
  ],
];
it.each(SETTINGS.filter(([, file]) => isGenerated(file)))('the projects %s', (_, file, texts) => {
  const contents = read(file);
  // Each text exactly once, although the projects were generated twice.
  for (const text of texts) expect(contents.split(text)).toHaveLength(2);
});

it('gives this provider the folders of the web view and the payment package', () => {
  const readFolders = (file: string) =>
    read(file)
      .match(/<\S+-path\s[^>]*>/g)
      ?.map((tag) => tag.replace(/\s+/g, ' '));
  const packageFolders = ['react-native-webview', '@stripe/stripe-react-native'].flatMap((name) => {
    const sources = `node_modules/${name}/android/src/main`;
    const [, file] = /@xml\/(\w+)/.exec(read(`${sources}/AndroidManifest.xml`)) ?? [];
    return readFolders(`${sources}/res/xml/${file}.xml`);
  });
  expect(readFolders('android/app/src/main/res/xml/shared_folders.xml')).toEqual(packageFolders);
});

it('builds the push extension for the same iOS version as the app, even without an Apple team', () => {
  const file = 'ios/tolvik.xcodeproj/project.pbxproj';
  if (!isGenerated(file)) return;
  const contents = read(file);
  const listValues = (setting: string) =>
    new Set([...contents.matchAll(new RegExp(`${setting} = (.*);`, 'g'))].map(([, value]) => value));
  expect(contents).toContain('OneSignalNotificationServiceExtension');
  expect(listValues('IPHONEOS_DEPLOYMENT_TARGET').size).toBe(1);
  expect([...listValues('DEVELOPMENT_TEAM')]).toEqual(['""']);
});

it('downloads a fix when an update crashes at the start, but does not check for updates at other starts', () => {
  expect(manifestWithCertificate).toContain(
    'android:name="expo.modules.updates.EXPO_UPDATES_CHECK_ON_LAUNCH" android:value="ERROR_RECOVERY_ONLY"',
  );
});
