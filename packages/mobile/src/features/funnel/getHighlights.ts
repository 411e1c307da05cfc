/*
 * Lists the labels of a prestation, popular before bonus; it can have both, and the list is empty
 * if it has neither.
 */
import { isBonus, isPopular } from '@tolvik/common/catalogue/prestationRow';
import type { Prestation } from '@tolvik/common/catalogue/types';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.prestations');

/** Labels that set a service apart from others. */
export const getHighlights = (prestation: Prestation) => [
  ...(isPopular(prestation) ? [t('.popular_label')] : []),
  ...(isBonus(prestation) ? [t('.bonus_label')] : []),
];
