import { getLocales } from 'expo-localization';

export const getDeviceLocale = () => (getLocales()[0]?.languageTag ?? '').replace('_', '-');
