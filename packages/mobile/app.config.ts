import type { ExpoConfig } from 'expo/config';
import { readSettings } from './settings.ts';

const settings = readSettings(process.env);

const config: ExpoConfig = {
  name: 'tolvik',
  slug: 'tolvik',
  version: '1.0.0',
  scheme: 'tolvik',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'example.tolvik.customer', supportsTablet: false },
  android: { package: 'example.tolvik.customer' },
  web: { bundler: 'metro', output: 'single' },
  extra: settings,
};

export default config;
