import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale } from '@tolvik/common/texts/translate';

/** The CMS has a version for each language and country: "en-FR" is the English version for France. */
export const getPrismicLang = () => `${getI18nLocale()}-${getCurrentCountry()}`;
