import type { Settings } from '../settings.ts';

/**
 * The pages of the web site that open in the app. iOS reads the same list from the site itself; on Android any
 * other page must stay out, or the app would catch the very pages that it opens in the browser.
 */
const PAGES = [
  '/espace-client/rendez-vous/.*',
  '/espace-client/parrainage',
  '/commandes/.*/propositions.*',
  '/commandes-exclusives/.*',
  '/.*/reservation.*',
];

const listHosts = ({ TOLVIK_BASE_URL, TOLVIK_FR_WEB_URL, TOLVIK_GB_WEB_URL }: Settings) => {
  const sites = [TOLVIK_BASE_URL, TOLVIK_FR_WEB_URL, TOLVIK_GB_WEB_URL].map((address) => new URL(address));
  return [...new Set(sites.filter(({ protocol }) => protocol === 'https:').map(({ host }) => host))];
};

export const listAssociatedDomains = (settings: Settings) =>
  listHosts(settings).map((host) => `applinks:${host}`);

export const listIntentFilters = (settings: Settings) => [
  {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: listHosts(settings).flatMap((host) =>
      PAGES.map((pathPattern) => ({ scheme: 'https', host, pathPattern })),
    ),
  },
];
