import { CATEGORIES, RECURRING_CHILDCARE } from '../catalogue/references';
import type { Universe } from '../catalogue/types';
import { computeAllowanceAmount, eligibleForAllowance } from '../childcare/allowance';
import { getDurationPerWeekFromSchedules } from '../childcare/schedules';
import type { ChildcareSchedule, YoungestChildAge } from '../childcare/types';
import { getPriceByZoneOrPriceItself } from './priceByZone';
import { roundAmounts } from './roundAmounts';
import { getPriceAfterTax } from './taxCredit';
import type { ChildcarePrices, ZoneNumber } from './types';

export type RecurringChildcare = {
  universe: Universe;
  zone: ZoneNumber;
  schedules?: ChildcareSchedule[] | null;
  /** Care continues during school holidays. */
  includeHolidays?: boolean;
  youngestChildAge?: YoungestChildAge | null;
  /** The monthly family allowance, before its conditions and its limit are applied. */
  allowanceAmount?: number | null;
  tipAmount?: number | null;
};

const WEEKS_A_MONTH = 3.5;
const WEEKS_A_MONTH_WITH_HOLIDAYS = 4.5;

const getProPrice = ({ universe, zone }: RecurringChildcare) => {
  const prestation = universe.categories
    .find(({ reference }) => reference === CATEGORIES.BABYSITTING)
    ?.subcategories.find(({ reference }) => reference === RECURRING_CHILDCARE)
    ?.prestations.find(({ reference }) => reference === RECURRING_CHILDCARE);
  return getPriceByZoneOrPriceItself(prestation?.pro_prices, zone) ?? 0;
};

/** The price of a month of care, and what remains to pay after the family allowance and then the tax credit. */
export const computeRecurringChildcarePrices = (
  hourlyPrice: number,
  care: RecurringChildcare,
): ChildcarePrices => {
  const { universe, youngestChildAge, includeHolidays } = care;
  const schedules = care.schedules ?? [];
  const weeklyHours = getDurationPerWeekFromSchedules(schedules) / 60;
  const monthlyHours = weeklyHours * (includeHolidays ? WEEKS_A_MONTH_WITH_HOLIDAYS : WEEKS_A_MONTH);
  const totalPrice = hourlyPrice * monthlyHours;

  const allowanceAmount = eligibleForAllowance(universe, schedules, youngestChildAge)
    ? computeAllowanceAmount(care.allowanceAmount, totalPrice)
    : 0;
  const totalPriceAfterAllowance = Math.max(totalPrice - allowanceAmount, 0);
  const monthlyEstimation = getPriceAfterTax(totalPriceAfterAllowance);

  return roundAmounts({
    kind: 'childcare',
    hourlyPrice,
    totalHourlyPrice: hourlyPrice,
    totalHourlyPriceAfterTax: monthlyHours && monthlyEstimation / monthlyHours,
    weeklyTotalPrice: hourlyPrice * weeklyHours,
    totalPrice,
    allowanceAmount,
    totalPriceAfterAllowance,
    totalPriceTaxCredit: totalPriceAfterAllowance - monthlyEstimation,
    monthlyEstimation,
    proPrice: getProPrice(care),
    appointmentSurcharge: 0,
    minPriceSurcharge: 0,
    promoValue: 0,
    giftValue: 0,
    tipAmount: care.tipAmount ?? 0,
  });
};
