import type { trackingTransparency as phoneTrackingTransparency } from './trackingTransparency';

export const trackingTransparency: typeof phoneTrackingTransparency = {
  getStatus: async () => 'unavailable',
  request: async () => 'unavailable',
};
