import type { FeatureScreens } from '@/navigation/featureScreens';
import { CleaningAnimals } from './CleaningAnimals/CleaningAnimals';
import { CleaningDuration } from './CleaningDuration/CleaningDuration';
import { CleaningFrequency } from './CleaningFrequency/CleaningFrequency';
import { CleaningOptions } from './CleaningOptions/CleaningOptions';
import { CleaningPrestations } from './CleaningPrestations/CleaningPrestations';
import { LocationSelection } from './LocationSelection/LocationSelection';

export const funnelScreens: FeatureScreens = {
  CleaningAnimals: () => CleaningAnimals,
  CleaningDuration: () => CleaningDuration,
  CleaningFrequency: () => CleaningFrequency,
  CleaningOptions: () => CleaningOptions,
  CleaningPrestations: () => CleaningPrestations,
  LocationSelection: () => LocationSelection,
};
