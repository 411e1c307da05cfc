import { isMassageReference } from '@tolvik/common/catalogue/universes';
import { getPreferredGender } from '@tolvik/common/pros/preferredGender';
import type { ProGender } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('basket.services');

/** Only massage customers choose the gender of the pro. */
export const getServicesTitle = (count: number, universeReference: string, proGender?: ProGender | null) => {
  const gender = isMassageReference(universeReference) && getPreferredGender(proGender);
  const variant = gender ? (`_massage_${gender}` as const) : '';
  return t(`.title${variant}`, { count });
};
