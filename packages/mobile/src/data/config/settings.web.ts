import Constants from 'expo-constants';
import { readSettings, type Settings } from '../../../settings';

declare global {
  interface Window {
    standInSettings?: { settings?: Partial<Settings> };
  }
}

const ofThePage = typeof window === 'undefined' ? undefined : window.standInSettings?.settings;

/** A page may choose its own marketplace before the app loads, so that one build serves every test. */
export const settings: Settings = { ...readSettings({}), ...Constants.expoConfig?.extra, ...ofThePage };
