import type { Translations } from '../translate';
import { common } from './common';
import { mergeTranslations } from './mergeTranslations';

/** Add texts here that only the web pages about the instant tax credit need. */
const taxCreditPages: Translations = { fr: {}, en: {} };

export const webCst = mergeTranslations(common, taxCreditPages);
