const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

/** The gallery draws the app's own components, which lie outside its folder. */
module.exports = { ...getDefaultConfig(__dirname), watchFolders: [path.join(__dirname, '../../..')] };
