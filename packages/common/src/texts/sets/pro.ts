import type { Translations } from '../translate';
import { common } from './common';
import { mergeTranslations } from './mergeTranslations';

/** Words of the professionals' sign-up alone: that program adds them here. */
const signUp: Translations = { fr: {}, en: {} };

export const pro = mergeTranslations(common, signUp);
