import { isNotWanted, isWanted } from '@tolvik/common/pros/choices';
import { PREVIOUS_PRO_CHOICES, PRO_CHOICE_SOURCES } from '@tolvik/common/pros/references';
import type { ProAccount, ProChoice } from '@tolvik/common/pros/types';

const isChoiceOf = (pro: ProAccount) => (choice: ProChoice) => choice.pro.public_id === pro.public_id;

const removePro = (choices: ProChoice[], pro: ProAccount) =>
  choices.filter((choice) => !isChoiceOf(pro)(choice));

export const isProWanted = (choices: ProChoice[], pro: ProAccount) =>
  choices.filter(isWanted).some(isChoiceOf(pro));

/** Leaves out the pros that the customer has excluded. */
export const getProsToShow = (pros: ProAccount[], choices: ProChoice[]) =>
  pros.filter((pro) => !choices.filter(isNotWanted).some(isChoiceOf(pro)));

export const togglePro = (choices: ProChoice[], pro: ProAccount): ProChoice[] =>
  isProWanted(choices, pro)
    ? removePro(choices, pro)
    : [
        ...choices,
        { id: pro.id, pro, value: PREVIOUS_PRO_CHOICES.ONLY, source: PRO_CHOICE_SOURCES.PREVIOUS_PRO },
      ];

export const excludePro = (choices: ProChoice[], pro: ProAccount): ProChoice[] => [
  ...removePro(choices, pro),
  {
    id: pro.id,
    pro,
    value: PREVIOUS_PRO_CHOICES.EXCEPT,
    source: pro.is_referee ? PRO_CHOICE_SOURCES.PRO_PROFILE : PRO_CHOICE_SOURCES.PREVIOUS_PRO,
  },
];

/** Excluded pros stay excluded. */
export const removeWantedPros = (choices: ProChoice[]) => choices.filter((choice) => !isWanted(choice));

/**
 * Removes wanted pros who are not in `pros`. Keeps those chosen on their profile page,
 * because `pros` only contains previous pros.
 */
export const removeUnavailablePros = (choices: ProChoice[], pros: ProAccount[]) =>
  choices.filter(
    (choice) =>
      !isWanted(choice) ||
      choice.source !== PRO_CHOICE_SOURCES.PREVIOUS_PRO ||
      pros.some((pro) => isChoiceOf(pro)(choice)),
  );
