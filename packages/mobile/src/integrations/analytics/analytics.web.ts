import { recordCalls } from '@/integrations/standIns';
import type { analytics as phoneAnalytics } from './analytics';

const call = recordCalls('analytics');

let deviceId: string | undefined;

export const analytics: typeof phoneAnalytics = {
  start: (apiKey) => call('start', apiKey),
  getDeviceId: () => {
    call('getDeviceId');
    return deviceId;
  },
  setDeviceId: (id) => {
    call('setDeviceId', id);
    deviceId = id;
  },
  setUserId: (id) => call('setUserId', id),
  setUserProperties: (properties) => call('setUserProperties', properties),
  track: (eventType, properties) => call('track', eventType, properties),
  reset: () => {
    call('reset');
    deviceId = undefined;
  },
};
