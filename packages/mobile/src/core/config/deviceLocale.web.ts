/** In browsers, `expo-localization` tests number formats, which slows down the launch. */
export const getDeviceLocale = () => navigator.language;
