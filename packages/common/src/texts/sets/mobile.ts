import { mobileEn } from '../catalogues/mobile.en';
import { mobileFr } from '../catalogues/mobile.fr';
import { composeLayers } from './composeLayers';
import { customer } from './customer';

/** Everything that the customer app says. */
export const mobile = composeLayers(customer, { fr: mobileFr, en: mobileEn });
