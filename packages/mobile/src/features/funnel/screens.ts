import type { FeatureScreens } from '@/navigation/featureScreens';

export const funnelScreens: FeatureScreens = {};
