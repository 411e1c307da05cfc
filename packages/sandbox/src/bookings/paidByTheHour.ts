import type { BookingDetails } from './records.ts';

/** Cleaning and childcare; all else is priced by what is done. */
export const isPaidByTheHour = ({ universe }: Pick<BookingDetails, 'universe'>) =>
  universe === 'cleaning' || universe === 'childcare';

/** The state gives half of the price of cleaning and childcare back, in France only. */
export const priceAfterTaxCredit = (
  details: Pick<BookingDetails, 'universe' | 'country_code' | 'total_price'>,
) => (isPaidByTheHour(details) && details.country_code === 'FR' ? Math.round(details.total_price / 2) : null);
