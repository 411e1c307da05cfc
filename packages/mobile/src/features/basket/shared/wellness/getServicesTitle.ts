import { isMassageReference } from '@tolvik/common/catalogue/universes';
import type { ProGender } from '@tolvik/common/pros/types';
import { getWishedGender } from '@tolvik/common/pros/wishedGender';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('basket.services');

/** Only who books a massage chooses the gender of the pro. */
export const getServicesTitle = (count: number, universeReference: string, proGender?: ProGender | null) => {
  const gender = isMassageReference(universeReference) && getWishedGender(proGender);
  const variant = gender ? `_massage_${gender}` : '';
  return t(`.title${variant}`, { count });
};
