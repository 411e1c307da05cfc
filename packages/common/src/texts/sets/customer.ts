import { customerEn } from '../catalogues/customer.en';
import { customerFr } from '../catalogues/customer.fr';
import { common } from './common';
import { mergeTranslations } from './mergeTranslations';

/** Texts for customers, in the app and on the website. */
export const customer = mergeTranslations(common, { fr: customerFr, en: customerEn });
