const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** A module runs when it is first used: the first screen does not wait for those behind it. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
