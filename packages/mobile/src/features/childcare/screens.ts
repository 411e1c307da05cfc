import type { FeatureScreens } from '@/navigation/featureScreens';

export const childcareScreens: FeatureScreens = {};
