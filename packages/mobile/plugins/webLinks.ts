import type { Settings } from '../settings.ts';

/**
 * The web pages that open in the app. iOS reads the same list from the web site. On Android, all other pages must
 * be left out: the app opens some of them in the browser, and would receive them back as links.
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
