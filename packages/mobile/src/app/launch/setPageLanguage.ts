/** Phones know the language of the app by themselves. */
export const setPageLanguage = () => {};
