import { getCurrentCountry } from '../country';
import { formatPricePerMonth } from '../format/prices';
import { MEMBERSHIP_MONTHLY_PRICE } from './clubPrices';

/** What the club costs, as texts tell it. */
export const formatMembershipPrice = () => formatPricePerMonth(MEMBERSHIP_MONTHLY_PRICE[getCurrentCountry()]);
