import type { Translations } from '../translate';
import { customer } from './customer';
import { mergeTranslations } from './mergeTranslations';

/** Add texts here that only the booking website needs. */
const bookingSite: Translations = { fr: {}, en: {} };

export const web = mergeTranslations(customer, bookingSite);
