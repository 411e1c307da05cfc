import { isChildcareReference, isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { YoungestChildAge } from '@tolvik/common/childcare/types';
import { useFeature } from '@/data/queries/features';
import { useBooleanVariant } from '@/integrations/experiments/useVariant';

/** True while the state's service is down, and the tax credit can't be requested. */
export const useIsInstantTaxCreditInMaintenance = () =>
  useBooleanVariant('cst-instant-tax-credit-maintenance-mode');

type Care = { universe: string; isRecurringChildcare?: boolean; youngestChildAge?: YoungestChildAge | null };

export const useIsEligibleForInstantTaxCreditCleaning = ({ universe }: Pick<Care, 'universe'>) =>
  useFeature('instant_tax_credit') && isCleaningReference(universe);

/** Families with younger children get a childcare allowance instead. */
export const useIsEligibleForInstantTaxCreditChildcare = ({
  universe,
  isRecurringChildcare = false,
  youngestChildAge,
}: Care) =>
  useFeature('instant_tax_credit_childcare') &&
  isChildcareReference(universe) &&
  isRecurringChildcare &&
  youngestChildAge === 'more_than_6';
