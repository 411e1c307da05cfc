/** Only web pages declare their language. */
export const setPageLanguage = () => {};
