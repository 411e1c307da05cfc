import { recordCalls } from '@/integrations/standIns';
import type { facebook as phoneFacebook } from './facebook';

const call = recordCalls('facebook');

let isTrackingEnabled = false;

export const facebook: typeof phoneFacebook = {
  logEvent: (name, params, ...valueToSum) => call('logEvent', name, params, ...valueToSum),
  logPurchase: (amount, currency, params) => call('logPurchase', amount, currency, params),
  isAdvertiserTrackingEnabled: async () => {
    call('isAdvertiserTrackingEnabled');
    return isTrackingEnabled;
  },
  setAdvertiserTrackingEnabled: async (enabled) => {
    call('setAdvertiserTrackingEnabled', enabled);
    isTrackingEnabled = enabled;
  },
};
