import { getCurrentCountry } from '../country';
import { formatPricePerMonth } from '../format/prices';
import { MEMBERSHIP_MONTHLY_PRICE } from './clubPrices';

/** The monthly price of the club: "€9.90/month". */
export const formatMembershipPrice = () => formatPricePerMonth(MEMBERSHIP_MONTHLY_PRICE[getCurrentCountry()]);
