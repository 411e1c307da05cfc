import { recordCalls } from '@/integrations/standIns';
import type { updates as phoneUpdates } from './updates';

const call = recordCalls('updates');

export const updates: typeof phoneUpdates = {
  fetch: async () => {
    call('fetch');
    return false;
  },
  install: async () => call('install'),
};
