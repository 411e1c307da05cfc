/*
 * Turns a basket and its prices into the body of a booking request. One object literal collects
 * the fields and spreads in the results of the helpers, which add keys just for the kinds of
 * booking they concern. The order of the spreads matters: the recurring childcare fields come
 * last, so their duration and total replace the ones set above them.
 */
import { isChildcareRecurring } from '../catalogue/basketContent';
import { isChildcareReference, isHourlyBasedReference } from '../catalogue/universes';
import { getDurationPerWeekFromSchedules } from '../childcare/schedules';
import { getCurrentCountry } from '../country';
import { formateDateForAPI } from '../dates/formatDate';
import { getPaidAmounts, getTotalPriceToPay, type PricesToPay } from '../pricing/getTotalPriceToPay';
import type { BasketState } from './basketState';
import type { BasketPotential } from './potentialRequest';
import { getPrestationGroups } from './prestationGroups';

/**
 * Nothing here checks that the prices belong to the basket. `describeBasket` relies on that: it
 * passes default prices and doesn't read the total.
 */
type PricedBasket = PricesToPay & { basket: BasketState };

/** Only one code is sent: with a promotion, the gift card's code is left out, although it still lowers the total. */
const getCodes = (pricedBasket: PricedBasket) => {
  // `promo_value` carries the amount for either kind of code: the gift card's in the first branch,
  // the promotion's in the second.
  const { promotion, giftCard } = pricedBasket.basket;
  const { promoValue, giftValue } = getPaidAmounts(pricedBasket);
  return !promotion.code && giftCard
    ? { promo_code: promotion.code, promo_value: giftValue, gift_code: giftCard.code }
    : { promo_code: promotion.code, promo_value: promoValue, gift_code: '' };
};

/**
 * The marital status is sent together with the income level or not at all: without an income
 * level, both keys are missing from the request.
 */
const getChildcareFields = ({
  childrenParams,
  childcareAllowanceParams: { maritalStatus, incomeLevel },
  activities,
  schedules,
  includeHolidays,
}: BasketState) => ({
  children_count: childrenParams.childrenCount,
  youngest_child_age: childrenParams.youngestChildAge,
  activities,
  ...(incomeLevel && { marital_status: maritalStatus, income_level: incomeLevel }),
  schedules,
  include_holidays: includeHolidays,
});

/** Recurring childcare is requested per week. */
const getRecurringChildcareFields = ({ basket, prices }: PricedBasket) =>
  prices.kind === 'childcare' &&
  isChildcareRecurring(basket.basketContent) && {
    availabilities: basket.availabilities,
    duration: getDurationPerWeekFromSchedules(basket.schedules),
    total_price: Math.round(prices.weeklyTotalPrice),
  };

/** The request body to validate, create or modify a booking. */
export const buildBasketPotential = (pricedBasket: PricedBasket): BasketPotential => {
  const { basket } = pricedBasket;
  const { appointment, closedTimeSlots, paymentInfos, universe } = basket;
  // Conditions that are false spread to nothing, so their keys are absent rather than null. The
  // customer and address come first, so a key repeated further down wins over theirs.
  return {
    ...basket.customer,
    ...basket.address,
    universe,
    zone: basket.zone,
    comments: basket.comments,
    weekly_recurrence: basket.weekly_recurrence,
    prestation_groups: getPrestationGroups(basket),
    pro_gender: basket.proGender,
    appointment: appointment.primary ? formateDateForAPI(appointment.primary) : '',
    other_disponibilities: appointment.secondary.map((date) => formateDateForAPI(date)).join(','),
    appointment_near: basket.appointmentNear,
    stripe_payment_method_id: paymentInfos.stripePaymentMethodId,
    stripe_payment_intent_id: paymentInfos.stripePaymentIntentId,
    preauthorization_skipped: paymentInfos.preauthorizationSkipped,
    remember_credit_card: true,
    closed_time_slots: JSON.stringify(closedTimeSlots.all.map((date) => formateDateForAPI(date))),
    total_price: Math.round(getTotalPriceToPay(pricedBasket)),
    ...getCodes(pricedBasket),
    has_pets: basket.hasPets,
    min_appointment_delay: closedTimeSlots.minAppointmentDelay,
    zip_code_submitted_at: closedTimeSlots.fetchedAt
      ? formateDateForAPI(closedTimeSlots.fetchedAt)
      : undefined,
    country_code: getCurrentCountry(),
    ...(isHourlyBasedReference(universe) && { duration: basket.duration }),
    ...(isChildcareReference(universe) && getChildcareFields(basket)),
    ...getRecurringChildcareFields(pricedBasket),
  };
};
