import type { browser as phoneBrowser } from './browser';
import { listCalls } from './standIns';

const call = listCalls('browser');

export const browser: typeof phoneBrowser = {
  open: async (address) => {
    call('open', address);
    window.open?.(address, '_blank', 'noopener');
  },
};
