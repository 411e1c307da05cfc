import { commonEn } from '../catalogues/common.en';
import { commonFr } from '../catalogues/common.fr';
import type { Translations } from '../translate';

/** Texts for all apps and websites. */
export const common: Translations = { fr: commonFr, en: commonEn };
