import type { FeatureScreens } from '@/navigation/featureScreens';

export const bookingsScreens: FeatureScreens = {};
