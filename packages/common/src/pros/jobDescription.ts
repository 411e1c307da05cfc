import type { UniverseReference } from '../catalogue/references';
import { translate } from '../texts/translate';
import { PRO_GENDER_CHOICES } from './references';
import type { ProGender } from './types';

const t = translate('universes');

type JobDescription = {
  universe: UniverseReference;
  proGender?: ProGender | '' | null;
  isPluralized?: boolean;
  withArticle?: boolean;
};

/** "a hairdresser", "beauticians": the job title of a universe's pros. */
export const getFormattedProJobDescription = ({
  universe,
  proGender,
  isPluralized = false,
  withArticle = false,
}: JobDescription) => {
  const gender = proGender || PRO_GENDER_CHOICES.DONT_CARE;
  return t(`.${universe}.${gender}${isPluralized ? '_plural' : ''}${withArticle ? '_with_article' : ''}`);
};
