const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** A module runs when it is first used: the first screen does not wait for those behind it. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** A browser build has its settings written into a module, which must not come from the cache of other settings. */
const { version, extra } = getConfig(__dirname).exp;
config.cacheVersion = JSON.stringify({ version, ...extra });

module.exports = config;
