import { arrivingLinks, listCalls } from '@/integrations/standIns';
import type { links as phoneLinks } from './links';

const call = listCalls('links');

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
