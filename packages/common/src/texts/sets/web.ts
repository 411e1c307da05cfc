import type { Translations } from '../translate';
import { customer } from './customer';
import { mergeTranslations } from './mergeTranslations';

/** Words of the booking site alone: that program adds them here. */
const bookingSite: Translations = { fr: {}, en: {} };

export const web = mergeTranslations(customer, bookingSite);
