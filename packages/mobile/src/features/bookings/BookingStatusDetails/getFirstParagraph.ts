/*
 * Turns the pros chosen for a request into a title and a text. Without a wanted pro, both are
 * general and name only the job. Otherwise the title lists the names, and the text depends on how
 * strict the choices are, how many pros there are and their gender.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { capitalize } from '@tolvik/common/format/capitalize';
import { areExclusive, isWanted, transformBackChoices } from '@tolvik/common/pros/choices';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { formatProNames } from '@tolvik/common/pros/proNames';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.booking_status_details.content.potential.paragraph_1');

/** Says which pros are asked, and what happens if they are not available. */
export const getFirstParagraph = ({ universe, pro_choices }: Booking) => {
  // Excluded pros are dropped here, so a request with nothing but an `except` choice gets the
  // default texts.
  const wanted = transformBackChoices(pro_choices).filter(isWanted);
  if (wanted.length === 0) {
    const proGender = getDefaultGenderByUniverse(universe);
    const pro = getFormattedProJobDescription({ universe, proGender });
    return { title: t('.default.title', { pro }), text: t('.default.text') };
  }
  const kind = areExclusive(wanted) ? 'exclusive' : 'preferred';
  const count = wanted.length;
  // One pro who isn't a woman makes the whole group `man`: Anna and Bob give `man`, Anna and Mei
  // give `woman`. `every` is true for an empty list, but that case has already returned.
  const gender = wanted.every(({ pro }) => pro.gender === 'woman') ? 'woman' : 'man';
  return {
    title: t(`.${kind}.title`, {
      pros: formatProNames(wanted.map(({ pro }) => pro)),
    }),
    text: capitalize(t(`.${kind}.text`, { count, ifPronoun: t(`base.if_pronoun.${gender}`, { count }) })),
  };
};
