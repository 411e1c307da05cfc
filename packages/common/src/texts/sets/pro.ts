import type { Translations } from '../translate';
import { common } from './common';
import { mergeTranslations } from './mergeTranslations';

/** Add texts here that only the sign-up of professionals needs. */
const signUp: Translations = { fr: {}, en: {} };

export const pro = mergeTranslations(common, signUp);
