import { areExclusive } from '@tolvik/common/pros/choices';
import { formatProNames } from '@tolvik/common/pros/proNames';
import type { ProChoice } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('basket.previous_pros');

export type WantedPro = Pick<ProChoice, 'value'> & { pro: Pick<ProChoice['pro'], 'first_name'> };

export const getBasketTitle = (choices: WantedPro[]) => {
  const count = choices.length;
  if (!areExclusive(choices)) return t('.title.if_possible', { count });
  return count === 1
    ? t('.title.only.single', { pro: choices[0]?.pro.first_name })
    : t('.title.only.multiple', { count });
};

/** Names the wanted pros, and explains what happens if they are not available. */
export const getBasketText = (choices: WantedPro[]) => {
  if (choices.length === 0) return '';
  const pros = choices.map(({ pro }) => pro);
  const proNames = formatProNames(pros, { separator: 'or' });
  if (!areExclusive(choices)) return t('.text.if_possible', { proNames });
  return choices.length === 1
    ? t('.text.only.single', { pro: proNames })
    : t('.text.only.multiple', { proNames });
};
