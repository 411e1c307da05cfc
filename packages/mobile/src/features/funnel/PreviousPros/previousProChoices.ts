import { isNotWanted, isWanted } from '@tolvik/common/pros/choices';
import { PREVIOUS_PRO_CHOICES, PRO_CHOICE_SOURCES } from '@tolvik/common/pros/references';
import type { ProAccount, ProChoice } from '@tolvik/common/pros/types';

const isAbout = (pro: ProAccount) => (choice: ProChoice) => choice.pro.public_id === pro.public_id;

const forgetPro = (choices: ProChoice[], pro: ProAccount) =>
  choices.filter((choice) => !isAbout(pro)(choice));

export const isProWanted = (choices: ProChoice[], pro: ProAccount) =>
  choices.filter(isWanted).some(isAbout(pro));

/** Without those whom the customer does not want to see again. */
export const getProsToShow = (pros: ProAccount[], choices: ProChoice[]) =>
  pros.filter((pro) => !choices.filter(isNotWanted).some(isAbout(pro)));

export const togglePro = (choices: ProChoice[], pro: ProAccount): ProChoice[] =>
  isProWanted(choices, pro)
    ? forgetPro(choices, pro)
    : [
        ...choices,
        { id: pro.id, pro, value: PREVIOUS_PRO_CHOICES.ONLY, source: PRO_CHOICE_SOURCES.PREVIOUS_PRO },
      ];

export const excludePro = (choices: ProChoice[], pro: ProAccount): ProChoice[] => [
  ...forgetPro(choices, pro),
  {
    id: pro.id,
    pro,
    value: PREVIOUS_PRO_CHOICES.EXCEPT,
    source: pro.is_referee ? PRO_CHOICE_SOURCES.PRO_PROFILE : PRO_CHOICE_SOURCES.PREVIOUS_PRO,
  },
];

/** Whoever was removed for good stays removed. */
export const removeWantedPros = (choices: ProChoice[]) => choices.filter((choice) => !isWanted(choice));

/** Without the wish for pros who are no longer offered. Whoever was found on their own page was never among them. */
export const removeUnavailablePros = (choices: ProChoice[], pros: ProAccount[]) =>
  choices.filter(
    (choice) =>
      !isWanted(choice) ||
      choice.source !== PRO_CHOICE_SOURCES.PREVIOUS_PRO ||
      pros.some((pro) => isAbout(pro)(choice)),
  );
