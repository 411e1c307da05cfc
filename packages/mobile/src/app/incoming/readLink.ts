import type { BookingType } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { buildConfig } from '@/core/config/buildConfig';
import { SPONSORSHIP as SPONSORSHIP_PAGE, TOLVIK_HOMEPAGE_LINK } from '@/core/config/links';
import type { BookingParams } from '@/data/queries/bookingKeys';
import {
  type Destination,
  isBookingId,
  SPONSORSHIP,
  toHome,
  toInfos,
  toMessages,
  toUniverse,
} from './destinations';

/** The universes by the path segment of their booking page on the web site. */
const UNIVERSES_BY_PAGE = new Map<string, UniverseReference>([
  ['coiffure-domicile', 'haircut'],
  ['estheticienne-domicile', 'beauty'],
  ['massage-domicile', 'massage'],
  ['femme-menage-domicile', 'cleaning'],
  ['coach-sportif', 'sports_coaching'],
  ['garde-enfant', 'childcare'],
]);

type GetDestination = (segment: string) => Destination;

const toBooking =
  (bookingType: BookingType, open: (booking: BookingParams) => Destination): GetDestination =>
  (bookingId) =>
    isBookingId(bookingId) ? open({ bookingId, bookingType }) : toHome();

const toBookingPage: GetDestination = (page) => {
  const universe = UNIVERSES_BY_PAGE.get(page);
  return universe ? toUniverse(universe) : toHome();
};

/** The pages of the web site that have a screen in the app. The first matching path wins. */
const PAGES: [path: RegExp, open: GetDestination][] = [
  [/\/espace-client\/rendez-vous\/([^/]+)\//, toBooking('order', toMessages)],
  [/\/commandes\/([^/]+)\/propositions\//, toBooking('potential', toInfos)],
  [/\/([^/]+)\/reservation\//, toBookingPage],
  [/\/espace-client\/parrainage\//, () => SPONSORSHIP],
  [
    /\/commandes-exclusives\/([^/]+)\//,
    toBooking('potential', (booking) => toInfos(booking, 'proposal_exclusive_pro_no_response')),
  ],
];

const SITES = [buildConfig.TOLVIK_BASE_URL, ...Object.values(TOLVIK_HOMEPAGE_LINK), SPONSORSHIP_PAGE];
const HOSTS = SITES.map((site) => new URL(site).host);

const findDestination = (address: string) => {
  const { host, pathname } = new URL(address);
  if (!HOSTS.includes(host)) return toHome();
  for (const [path, open] of PAGES) {
    const page = path.exec(`${pathname}/`);
    if (page) return open(decodeURIComponent(page[1] ?? ''));
  }
  return toHome();
};

/** The screen that a link opens. Unknown links open the home tab. */
export const readLink = (address: string): Destination => {
  try {
    return findDestination(address);
  } catch {
    // The address is invalid, or can't be decoded.
    return toHome();
  }
};
