import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;

type Element = { $: Record<string, string> };
type Provider = Element & { 'meta-data'?: Element[] };
type Application = AndroidConfig.Manifest.ManifestApplication & { provider?: Provider[] };

const PROVIDERS: Provider[] = [
  { $: { 'android:name': 'com.reactnativestripesdk.StripeFileProvider', 'tools:node': 'remove' } },
  {
    $: { 'android:name': 'com.reactnativecommunity.webview.RNCWebViewFileProvider' },
    'meta-data': [
      {
        $: {
          'android:name': 'android.support.FILE_PROVIDER_PATHS',
          'android:resource': '@xml/shared_folders',
          'tools:replace': 'android:resource',
        },
      },
    ],
  },
];

/** The folders of the web view's photos, and of the payment package's exports. */
const FOLDERS = `<?xml version="1.0" encoding="utf-8"?>
<paths>
  <external-path name="shared" path="." />
  <cache-path name="stripe_exports" path="stripe-exports/" />
</paths>
`;

const withProviders: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application: Application = getMainApplicationOrThrow(ensureToolsAvailable(manifest.modResults));
    const names = PROVIDERS.map(({ $ }) => $['android:name']);
    const others = application.provider?.filter(({ $ }) => !names.includes($['android:name'])) ?? [];
    application.provider = [...others, ...PROVIDERS];
    return manifest;
  });

const withFolders: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const resources = path.join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(resources, { recursive: true });
      writeFileSync(path.join(resources, 'shared_folders.xml'), FOLDERS);
      return project;
    },
  ]);

/**
 * The web view and the payment package each declare a file provider with the same authority, and Android installs only
 * one of them. Without the right one, web pages can't receive photos from the camera. Keep one provider for both.
 */
const withSharedFileProvider: ConfigPlugin = (config) => withProviders(withFolders(config));

export default withSharedFileProvider;
