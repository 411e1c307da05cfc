import { mobileEn } from '../catalogues/mobile.en';
import { mobileFr } from '../catalogues/mobile.fr';
import { customer } from './customer';
import { mergeTranslations } from './mergeTranslations';

/** All texts of the customer app. */
export const mobile = mergeTranslations(customer, { fr: mobileFr, en: mobileEn });
