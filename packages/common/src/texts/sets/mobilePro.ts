import type { Translations } from '../translate';
import { mergeTranslations } from './mergeTranslations';
import { pro } from './pro';

/** Add texts here that only the professionals' app needs. */
const proApp: Translations = { fr: {}, en: {} };

export const mobilePro = mergeTranslations(pro, proApp);
