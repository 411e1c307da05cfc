import Constants from 'expo-constants';
import { readSettings, type Settings } from '../../../settings';

/** What browser tests can set before the page loads. All but `settings` and `textSize` can also be changed later. */
type StandInSettings = {
  settings?: Partial<Settings>;
  /** The text size in the system settings of the phone: 1 is normal, 2 doubles all texts. */
  textSize?: number;
  /** Whether pushes are allowed, whether the system can still ask, and what the customer will answer. */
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

const pageSettings = typeof window === 'undefined' ? undefined : window.standInSettings?.settings;

/** The page's own settings win, so that each test can use the same build with its own marketplace. */
export const settings: Settings = { ...readSettings({}), ...Constants.expoConfig?.extra, ...pageSettings };
