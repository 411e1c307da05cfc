import type { FeatureScreens } from '@/navigation/featureScreens';

export const basketScreens: FeatureScreens = {};
