import { getCurrentCountry } from '@tolvik/common/country';
import { formatPricePerMonth } from '@tolvik/common/format/prices';
import { MEMBERSHIP_MONTHLY_PRICE } from './clubPrices';

/** What the club costs, as texts tell it. */
export const getMonthlyPrice = () => formatPricePerMonth(MEMBERSHIP_MONTHLY_PRICE[getCurrentCountry()]);
