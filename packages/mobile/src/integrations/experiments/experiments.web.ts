import { recordCalls } from '@/integrations/standIns';
import type { createExperimentClient as createPhoneClient } from './experiments';

const call = recordCalls('experiments');

export const createExperimentClient: typeof createPhoneClient = () => ({
  fetch: async (user) => call('fetch', user),
  start: async (user) => call('start', user),
  clear: () => call('clear'),
  variant: (key) => {
    call('variant', key);
    const value = window.standInSettings?.experiments?.[key];
    return { value: value ? String(value) : undefined };
  },
});
