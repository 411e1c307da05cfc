import type { FeatureScreens } from '@/navigation/featureScreens';
import { LocationSelection } from './LocationSelection/LocationSelection';

export const funnelScreens: FeatureScreens = {
  LocationSelection: () => LocationSelection,
};
