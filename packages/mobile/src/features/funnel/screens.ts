import type { FeatureScreens } from '@/navigation/featureScreens';
import { CleaningAnimals } from './CleaningAnimals/CleaningAnimals';
import { CleaningDuration } from './CleaningDuration/CleaningDuration';
import { CleaningFrequency } from './CleaningFrequency/CleaningFrequency';
import { CleaningOptions } from './CleaningOptions/CleaningOptions';
import { CleaningPrestations } from './CleaningPrestations/CleaningPrestations';
import { CustomerSelection } from './CustomerSelection/CustomerSelection';
import { LocationSelection } from './LocationSelection/LocationSelection';
import { PreviousPros } from './PreviousPros/PreviousPros';
import { SearchPros } from './SearchPros/SearchPros';

export const funnelScreens: FeatureScreens = {
  CleaningAnimals: () => CleaningAnimals,
  CleaningDuration: () => CleaningDuration,
  CleaningFrequency: () => CleaningFrequency,
  CleaningOptions: () => CleaningOptions,
  CleaningPrestations: () => CleaningPrestations,
  CustomerSelection: () => CustomerSelection,
  LocationSelection: () => LocationSelection,
  PreviousPros: () => PreviousPros,
  SearchPros: () => SearchPros,
};
