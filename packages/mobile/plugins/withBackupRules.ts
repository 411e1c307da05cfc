import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/**
 * The attribution SDK brings backup rules too, and Android refuses to merge two sets. Those of expo-secure-store
 * win: they keep the customer's token out of backups.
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
