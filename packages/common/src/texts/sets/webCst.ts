import type { Translations } from '../translate';
import { common } from './common';
import { mergeTranslations } from './mergeTranslations';

/** Words of the instant tax credit's web pages alone: that program adds them here. */
const taxCreditPages: Translations = { fr: {}, en: {} };

export const webCst = mergeTranslations(common, taxCreditPages);
