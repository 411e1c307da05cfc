import { errorNotifier } from '@tolvik/common/errorNotifier';
import { toError } from '@/core/http/errors';
import type { ExperimentClient, ExperimentVariant } from '@/integrations/experiments/experiments';
import { useExperiment } from './ExperimentContext';

/** If the service fails, the screen still renders, with the flag off. */
const readVariant = (client: ExperimentClient, key: string): ExperimentVariant => {
  try {
    return client.variant(key);
  } catch (error) {
    errorNotifier.notify(toError(error));
    return {};
  }
};

const useVariantIn = (hookName: string, key: string) => {
  const { experimentClient } = useExperiment();
  if (!experimentClient) throw new Error(`${hookName} must be used within an ExperimentProvider`);
  return readVariant(experimentClient, key);
};

export const useVariant = (key: string) => useVariantIn('useVariant', key);
export const useBooleanVariant = (key: string) => Boolean(useVariantIn('useBooleanVariant', key).value);
