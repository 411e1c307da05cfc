import { recordCalls } from '@/integrations/standIns';
import type { attribution as phoneAttribution } from './attribution';

const call = recordCalls('attribution');

export const attribution: typeof phoneAttribution = {
  start: async (keys) => call('start', keys),
  logEvent: async (name, values) => call('logEvent', name, values),
  setUserEmails: (emails) => call('setUserEmails', emails),
};
