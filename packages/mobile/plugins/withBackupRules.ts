import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/**
 * The attribution SDK and expo-secure-store both define backup rules, which Android can't merge. Use those of
 * expo-secure-store, which exclude the customer's token from backups.
 */
const withBackupRules: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application = getMainApplicationOrThrow(ensureToolsAvailable(manifest.modResults));
    Object.assign(application.$, {
      'tools:replace': 'android:fullBackupContent,android:dataExtractionRules',
    });
    return manifest;
  });

export default withBackupRules;
