/** The phones' module would try out number formats here, which holds the start up. */
export const getDeviceLocale = () => navigator.language;
