import type { Wishes } from './records.ts';

/** Cleaning and childcare; all else is priced by what is done. */
export const isPaidByTheHour = ({ universe }: Pick<Wishes, 'universe'>) =>
  universe === 'cleaning' || universe === 'childcare';

/** The state gives half of the price of cleaning and childcare back, in France only. */
export const priceAfterTaxCredit = (wishes: Pick<Wishes, 'universe' | 'country_code' | 'total_price'>) =>
  isPaidByTheHour(wishes) && wishes.country_code === 'FR' ? Math.round(wishes.total_price / 2) : null;
