import * as Tracking from 'expo-tracking-transparency';

type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable';

const STATUSES = { granted: 'authorized', denied: 'denied', undetermined: 'not-determined' } as const;

const read = async (ask: () => Promise<Tracking.PermissionResponse>): Promise<TrackingStatus> =>
  Tracking.isAvailable() ? STATUSES[(await ask()).status] : 'unavailable';

/** The system's permission to track the customer across apps. */
export const trackingTransparency = {
  getStatus: () => read(Tracking.getTrackingPermissionsAsync),
  request: () => read(Tracking.requestTrackingPermissionsAsync),
};
