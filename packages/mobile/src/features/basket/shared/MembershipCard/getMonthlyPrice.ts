import { getCurrentCountry } from '@tolvik/common/country';
import { formatPricePerMonth } from '@tolvik/common/format/prices';
import { MEMBERSHIP_MONTHLY_PRICE } from '@/features/membership/shared/clubPrices';

export const getMonthlyPrice = () => formatPricePerMonth(MEMBERSHIP_MONTHLY_PRICE[getCurrentCountry()]);
