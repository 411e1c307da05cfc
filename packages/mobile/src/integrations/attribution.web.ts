import type { attribution as phoneAttribution } from './attribution';
import { listCalls } from './standIns';

const call = listCalls('attribution');

export const attribution: typeof phoneAttribution = {
  start: async (keys) => call('start', keys),
  logEvent: async (name, values) => call('logEvent', name, values),
  setUserEmails: (emails) => call('setUserEmails', emails),
};
