import { getI18nLocale } from '@tolvik/common/texts/translate';

/** A screen reader pronounces the page in the language that it names. */
export const setPageLanguage = () => {
  document.documentElement.lang = getI18nLocale();
};
