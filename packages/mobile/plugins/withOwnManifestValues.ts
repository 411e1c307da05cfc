import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/**
 * Packages may set these attributes in their own manifests. Without `tools:replace`, the build stops at a different
 * value.
 */
const ATTRIBUTES = [
  // The rules of expo-secure-store exclude the customer's token from backups. The attribution SDK has other rules.
  'android:fullBackupContent',
  'android:dataExtractionRules',
  'android:supportsRtl',
];

/** Keeps the app's own values when Android merges the manifests of all packages into one. */
const withOwnManifestValues: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application = getMainApplicationOrThrow(ensureToolsAvailable(manifest.modResults));
    Object.assign(application.$, { 'tools:replace': ATTRIBUTES.join() });
    return manifest;
  });

export default withOwnManifestValues;
