import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale } from '@tolvik/common/texts/translate';

/** Editors write for each language and country: "en-FR" is for whoever reads English in France. */
export const getPrismicLang = () => `${getI18nLocale()}-${getCurrentCountry()}`;
