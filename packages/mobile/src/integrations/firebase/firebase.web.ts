import { recordCalls } from '@/integrations/standIns';
import type { firebase as phoneFirebase } from './firebase';

const call = recordCalls('firebase');

export const firebase: typeof phoneFirebase = {
  logEvent: (name, params) => call('logEvent', name, params),
  logScreenView: async (screen) => call('logScreenView', screen),
  setCollectionEnabled: async (enabled) => call('setCollectionEnabled', enabled),
  getMessagingToken: async () => {
    call('getMessagingToken');
    return 'messaging-token';
  },
  getApplePushToken: async () => {
    call('getApplePushToken');
    return null;
  },
};
