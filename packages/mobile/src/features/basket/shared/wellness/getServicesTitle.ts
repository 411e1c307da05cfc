import { isMassageReference } from '@tolvik/common/catalogue/universes';
import { PRO_GENDER_CHOICES } from '@tolvik/common/pros/references';
import type { ProGender } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('basket.services');

/** Only who books a massage chooses the gender of the pro. */
export const getServicesTitle = (count: number, universeReference: string, proGender?: ProGender | null) => {
  const isGenderChosen = proGender && proGender !== PRO_GENDER_CHOICES.DONT_CARE;
  const variant = isMassageReference(universeReference) && isGenderChosen ? `_massage_${proGender}` : '';
  return t(`.title${variant}`, { count });
};
