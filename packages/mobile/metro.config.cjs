const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { getConfig } = require('expo/config');

/** Gives each bundle and its source map the id by which an error report finds its sources. */
const config = getSentryExpoConfig(__dirname, {
  // These are for browsers, which only have a stand-in for error reports.
  includeWebReplay: false,
  includeWebFeedback: false,
  injectReleaseForWeb: false,
});

/** A module runs when it is first used: the first screen does not wait for those behind it. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** A browser build has its settings written into a module, which must not come from the cache of other settings. */
const { version, extra } = getConfig(__dirname).exp;
config.cacheVersion = JSON.stringify({ version, ...extra });

module.exports = config;
