import Constants from 'expo-constants';
import type { Settings } from '../../../settings';

export const settings = Constants.expoConfig?.extra as Settings;
