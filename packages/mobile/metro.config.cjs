const path = require('node:path');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { getConfig } = require('expo/config');

/** Adds an id to each bundle and its source map, by which Sentry finds the sources of an error report. */
const config = getSentryExpoConfig(__dirname, {
  // Not needed in browsers, where a stand-in replaces Sentry.
  includeWebReplay: false,
  includeWebFeedback: false,
  injectReleaseForWeb: false,
});

/** Runs each module on first use, so that the first screen appears earlier. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** Watches only our own code: some Linux machines allow fewer file watchers than node_modules has folders. */
config.watchFolders = [path.join(__dirname, '..')];
/** Metro would save that a package is missing, and not find it after its installation. */
config.watcher.unstable_autoSaveCache = { enabled: false };

/** The bundle of a browser build contains the settings: builds with other settings must not share a cache. */
const { version, extra } = getConfig(__dirname).exp;
config.cacheVersion = JSON.stringify({ version, ...extra });

module.exports = config;
