import type { Country } from '../country';

/** The price of the club for one month, in cents. */
export const MEMBERSHIP_MONTHLY_PRICE: Record<Country, number> = { FR: 990, GB: 990 };

/** From this amount per month, members save more than the club costs. */
export const MEMBERSHIP_PROFITABLE_PRICE: Record<Country, number> = { FR: 4000, GB: 4000 };

/** Only for advertising texts: real amounts are computed with the member prices of the catalogue. */
export const MEMBERSHIP_REDUCTIONS_PERCENTAGE = 25;
