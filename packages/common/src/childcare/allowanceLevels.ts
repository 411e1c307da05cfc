import type { Universe } from '../catalogue/types';
import { isChildcare } from '../catalogue/universes';
import { formatPrice } from '../format/prices';
import { translate } from '../texts/translate';
import { YOUNGEST_CHILD_AGE } from './references';
import type { AllowanceLevel, MaritalStatus, YoungestChildAge } from './types';

const t = translate('childcare.allowance.level');

/** The last row of the table, which also applies to larger families. */
const MAXIMUM_CHILDREN_COUNT = 4;

type Household = {
  universe: Universe | null | undefined;
  maritalStatus?: MaritalStatus | null;
  childrenCount?: number | null;
  youngestChildAge?: YoungestChildAge | null;
};

/** The income brackets that a household can choose from; undefined if the universe has none. */
export const getChildcareAllowanceLevels = ({
  universe,
  maritalStatus,
  childrenCount,
  youngestChildAge,
}: Household): AllowanceLevel[] | undefined => {
  if (!isChildcare(universe) || !maritalStatus || !childrenCount) return undefined;
  const byChildrenCount = universe?.childcare_caf_allowance?.[maritalStatus]?.total_children;
  const levels = byChildrenCount?.[Math.min(childrenCount, MAXIMUM_CHILDREN_COUNT)]?.annual_income_level;
  if (!levels) return undefined;

  const age = youngestChildAge ?? YOUNGEST_CHILD_AGE.MORE_THAN_6;
  return Object.entries(levels).map(([type, level]) => ({
    type,
    minimumIncome: level.min_annual_income,
    maximumIncome: level.max_annual_income,
    amount: level.monthly_allowance.find((entry) => entry.youngest_child_age === age)?.amount ?? null,
  }));
};

export const allowanceIncomeLevelTitle = ({ minimumIncome, maximumIncome }: AllowanceLevel) => {
  const minimum = formatPrice(minimumIncome, { precision: 0 });
  const maximum = formatPrice(maximumIncome, { precision: 0 });
  if (minimumIncome && maximumIncome) return t('.between', { minimum, maximum });
  if (minimumIncome) return t('.above', { minimum });
  if (maximumIncome) return t('.below', { maximum });
  return t('.unknown');
};
