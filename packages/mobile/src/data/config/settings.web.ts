import Constants from 'expo-constants';
import { readSettings, type Settings } from '../../../settings';

/** What a page may choose before it loads. All but `settings` is read anew at every question. */
type StandInSettings = {
  settings?: Partial<Settings>;
  /** Whether pushes are permitted, whether the system may still ask, and what the person then answers. */
  push?: { granted?: boolean; requestable?: boolean; answer?: boolean | 'granted' | 'refused'; id?: string };
  experiments?: Record<string, string | boolean>;
  /** The documents of each language, newest first. */
  cms?: Record<string, object[] | 'fail'>;
};

declare global {
  interface Window {
    standInSettings?: StandInSettings;
  }
}

const ofThePage = typeof window === 'undefined' ? undefined : window.standInSettings?.settings;

/** A page may choose its own marketplace before the app loads, so that one build serves every test. */
export const settings: Settings = { ...readSettings({}), ...Constants.expoConfig?.extra, ...ofThePage };
