import { useBooleanVariant } from '@/integrations/experiments/useVariant';

/** While the state's own service is down, nobody can ask for the credit. */
export const useIsInstantTaxCreditInMaintenance = () =>
  useBooleanVariant('cst-instant-tax-credit-maintenance-mode');
