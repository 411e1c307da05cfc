import { recordCalls } from '@/integrations/standIns';
import type { browser as phoneBrowser } from './browser';

const call = recordCalls('browser');

export const browser: typeof phoneBrowser = {
  open: async (address) => {
    call('open', address);
    window.open?.(address, '_blank', 'noopener');
  },
};
