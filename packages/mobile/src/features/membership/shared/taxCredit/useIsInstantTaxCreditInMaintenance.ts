import { useBooleanVariant } from '@/integrations/experiments/useVariant';

/** True while the state's service is down, and the tax credit can't be requested. */
export const useIsInstantTaxCreditInMaintenance = () =>
  useBooleanVariant('cst-instant-tax-credit-maintenance-mode');
