/*
 * Turns a demo customer's profile and a few overrides into booking details, which callers still
 * have to price. It only reads the customer list and returns a new object.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { addressOf } from '../address.ts';
import { isPaidByTheHour } from '../bookings/paidByTheHour.ts';
import type { BookingDetails } from '../bookings/records.ts';
import { minutesOf } from '../bookings/services.ts';
import { CUSTOMERS } from './customers.ts';
import { servedZone } from './zones.ts';

const HOURLY_MINUTES = 120;

type Overrides = Partial<BookingDetails> & { universe: UniverseReference; prestations: string[][] };

/** A demo customer's booking without its price, at home unless `overrides` contains another address. */
export const demoBooking = (customer: string, overrides: Overrides): BookingDetails => {
  const user = CUSTOMERS.find((account) => account.user.public_id === customer)?.user;
  if (!user) throw new Error(`There is no demo customer ${customer}`);
  const country = user.country_code;
  // The overrides come last and win, even where they hold undefined. The zone follows the
  // overridden postcode, and is 1 if no served zone is found.
  const details: BookingDetails = {
    ...addressOf(user),
    first_name: user.first_name,
    last_name: user.last_name,
    email: user.email,
    booking_for_self: true,
    comments: '',
    pro_gender: 'dont_care',
    other_disponibilities: [],
    weekly_recurrence: null,
    country_code: country,
    zone: servedZone(country, overrides.zip_code ?? String(user.zip_code))?.number ?? 1,
    has_membership: Boolean(user.membership),
    total_price: 0,
    ...overrides,
  };
  // Needs the merged universe and prestations, so it comes after the spread. A duration given by
  // the caller, such as 150, is kept.
  details.duration ??= isPaidByTheHour(details) ? HOURLY_MINUTES : minutesOf(details);
  return details;
};
