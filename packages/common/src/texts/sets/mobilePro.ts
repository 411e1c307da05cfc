import type { Translations } from '../translate';
import { mergeTranslations } from './mergeTranslations';
import { pro } from './pro';

/** Words of the professionals' app alone: that program adds them here. */
const proApp: Translations = { fr: {}, en: {} };

export const mobilePro = mergeTranslations(pro, proApp);
