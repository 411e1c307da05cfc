import { customerEn } from '../catalogues/customer.en';
import { customerFr } from '../catalogues/customer.fr';
import { common } from './common';
import { mergeTranslations } from './mergeTranslations';

/** Everything that a customer reads while booking, in the app or on the web. */
export const customer = mergeTranslations(common, { fr: customerFr, en: customerEn });
