import { getI18nLocale } from '@tolvik/common/texts/translate';

/** Screen readers choose their pronunciation by this attribute. */
export const setPageLanguage = () => {
  document.documentElement.lang = getI18nLocale();
};
