import type { BookingDetails } from './records.ts';

/** Cleaning and childcare. All other services have a fixed price. */
export const isPaidByTheHour = ({ universe }: Pick<BookingDetails, 'universe'>) =>
  universe === 'cleaning' || universe === 'childcare';

/** The French state pays half of the price of cleaning and childcare. */
export const priceAfterTaxCredit = (
  details: Pick<BookingDetails, 'universe' | 'country_code' | 'total_price'>,
) => (isPaidByTheHour(details) && details.country_code === 'FR' ? Math.round(details.total_price / 2) : null);
