import type { Universe } from '../catalogue/types';
import { isChildcareReference, isHourlyBasedReference } from '../catalogue/universes';
import { localDateTime } from '../dates/localDateTime';
import { formatPrice, formatPricePerHour } from '../format/prices';
import {
  getAppointmentSurchargeReason,
  getDailyAppointmentSurchargeReason,
  HOURLY_SURCHARGE,
  MEMBERSHIP_PRESTATIONS_BASED_SURCHARGE,
  PRESTATIONS_BASED_SURCHARGE,
} from '../pricing/surcharges';
import { translate } from '../texts/translate';
import type { Booking } from './types';

const t = translate('basket.appointment_surcharge');

export type PricedBooking = Pick<Booking, 'universe' | 'appointment' | 'has_membership'>;

const formatSurcharge = ({ universe, has_membership }: PricedBooking) => {
  if (isHourlyBasedReference(universe)) return formatPricePerHour(HOURLY_SURCHARGE);
  return formatPrice(has_membership ? MEMBERSHIP_PRESTATIONS_BASED_SURCHARGE : PRESTATIONS_BASED_SURCHARGE);
};

/**
 * The surcharge that a booking would get at another time, such as "After 8pm surcharge (+£10.00)".
 * Empty if there is none, or if the current price already includes one.
 */
export const getAddedSurcharge = (booking: PricedBooking, time: string, holidays: Universe['holidays']) => {
  // Childcare has no surcharge for early or late hours.
  const getReason = isChildcareReference(booking.universe)
    ? getDailyAppointmentSurchargeReason
    : getAppointmentSurchargeReason;
  const reason = getReason(localDateTime(time), holidays);
  const isAlreadySurcharged =
    booking.appointment && getReason(localDateTime(booking.appointment), holidays) !== undefined;
  return reason && !isAlreadySurcharged ? `${t(`.${reason}`)} (+${formatSurcharge(booking)})` : '';
};
