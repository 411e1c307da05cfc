import type { Translations } from '../translate';
import { composeLayers } from './composeLayers';
import { customer } from './customer';

/** Words of the booking site alone: that program adds them here. */
const bookingSite: Translations = { fr: {}, en: {} };

export const web = composeLayers(customer, bookingSite);
