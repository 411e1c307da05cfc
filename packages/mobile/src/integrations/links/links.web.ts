import { arrivingLinks, recordCalls } from '@/integrations/standIns';
import type { links as phoneLinks } from './links';

const call = recordCalls('links');

export const links: typeof phoneLinks = {
  getOpeningLink: async () => {
    call('getOpeningLink');
    return new URLSearchParams(window.location?.search).get('link') ?? undefined;
  },
  onLink: (listener) =>
    arrivingLinks.listen((address) => {
      if (address) listener(address);
    }),
};
