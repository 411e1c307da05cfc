import type { BasketState } from '../basket/basketState';
import { isChildcareRecurring } from '../catalogue/basketContent';
import type { Universe } from '../catalogue/types';
import { getChildcareAllowanceLevels } from './allowanceLevels';

type Household = Pick<BasketState, 'basketContent' | 'childcareAllowanceParams' | 'childrenParams'> & {
  universe: Universe | null | undefined;
};

/** The monthly family allowance for recurring childcare, in cents. */
export const getChildcareAllowanceAmount = ({
  universe,
  basketContent,
  childcareAllowanceParams: { maritalStatus, incomeLevel },
  childrenParams,
}: Household) => {
  if (!isChildcareRecurring(basketContent)) return 0;
  const levels = getChildcareAllowanceLevels({ universe, maritalStatus, ...childrenParams });
  return levels?.find(({ type }) => type === incomeLevel)?.amount ?? 0;
};
