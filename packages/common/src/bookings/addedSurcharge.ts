import type { Universe } from '../catalogue/types';
import { isChildcareReference, isHourlyBasedReference } from '../catalogue/universes';
import { localDateTime } from '../dates/localDateTime';
import { formatPrice, formatPricePerHour } from '../format/prices';
import { getPaidAmounts } from '../pricing/getPaidAmounts';
import {
  getAppointmentSurchargeReason,
  getDailyAppointmentSurchargeReason,
  HOURLY_SURCHARGE,
} from '../pricing/surcharges';
import { translate } from '../texts/translate';
import { type ComboPrices, priceWellnessBooking } from './priceWellnessBooking';
import { isRecurringChildcare } from './recurrence';
import type { Booking } from './types';

const t = translate('basket.appointment_surcharge');

const getReason = ({ universe, appointment }: Booking, holidays: Universe['holidays']) => {
  const time = appointment ? localDateTime(appointment) : null;
  // Childcare has no surcharge for early or late hours.
  return isChildcareReference(universe)
    ? getDailyAppointmentSurchargeReason(time, holidays)
    : getAppointmentSurchargeReason(time, holidays);
};

/** Per hour for cleaning and childcare. Otherwise for the session, including what is added to reach the minimum price. */
const getSurcharge = (booking: Booking, universe: Universe, comboPrices: ComboPrices) => {
  if (isHourlyBasedReference(booking.universe))
    return getReason(booking, universe.holidays) ? HOURLY_SURCHARGE : 0;
  const { appointmentSurcharge = 0, minPriceSurcharge } = getPaidAmounts({
    prices: priceWellnessBooking(booking, universe, comboPrices),
    hasMembership: Boolean(booking.has_membership),
  });
  return appointmentSurcharge + minPriceSurcharge;
};

/**
 * What a booking would cost more at another time, such as "After 8pm surcharge (+£10.00)". Empty if it would not cost
 * more, for example because the current price already includes a surcharge.
 */
export const getAddedSurcharge = (
  booking: Booking,
  appointment: string,
  universe: Universe,
  comboPrices: ComboPrices,
) => {
  const moved = { ...booking, appointment };
  const reason = getReason(moved, universe.holidays);
  const added = getSurcharge(moved, universe, comboPrices) - getSurcharge(booking, universe, comboPrices);
  if (!reason || added <= 0 || isRecurringChildcare(booking)) return '';
  const format = isHourlyBasedReference(booking.universe) ? formatPricePerHour : formatPrice;
  return `${t(`.${reason}`)} (+${format(added)})`;
};
