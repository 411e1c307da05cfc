const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

/** Lets Metro bundle the app's components, which are outside the gallery's folder. */
module.exports = { ...getDefaultConfig(__dirname), watchFolders: [path.join(__dirname, '../../..')] };
