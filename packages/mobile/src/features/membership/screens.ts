import type { FeatureScreens } from '@/navigation/featureScreens';

export const membershipScreens: FeatureScreens = {};
