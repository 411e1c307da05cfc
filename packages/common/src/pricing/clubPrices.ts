import type { Country } from '../country';

/** One month of the club, in cents. */
export const MEMBERSHIP_MONTHLY_PRICE: Record<Country, number> = { FR: 990, GB: 990 };

/** Who spends this much has saved the price of the month. */
export const MEMBERSHIP_PROFITABLE_PRICE: Record<Country, number> = { FR: 4000, GB: 4000 };

/** As it is advertised: the amounts come from the members' prices of the catalogue. */
export const MEMBERSHIP_REDUCTIONS_PERCENTAGE = 25;
