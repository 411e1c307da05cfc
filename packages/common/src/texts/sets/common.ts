import { commonEn } from '../catalogues/common.en';
import { commonFr } from '../catalogues/common.fr';
import type { Translations } from '../translate';

/** Words that all our programs share. */
export const common: Translations = { fr: commonFr, en: commonEn };
