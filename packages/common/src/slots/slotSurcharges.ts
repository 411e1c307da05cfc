import type { Universe } from '../catalogue/types';
import { isCleaning } from '../catalogue/universes';
import type { DateTime } from '../dates/localDateTime';
import { formatPrice, formatPricePerHour } from '../format/prices';
import {
  getTimeSurchargeReason,
  HOURLY_SURCHARGE,
  isAppointmentDailySurcharged,
  PRESTATIONS_BASED_SURCHARGE,
} from '../pricing/surcharges';

const WHOLE_AMOUNT = { precision: 0 };

/** The standard amount, also for members, who may pay less. */
const getSurchargeText = (universe: Pick<Universe, 'reference'>) =>
  isCleaning(universe)
    ? `+${formatPricePerHour(HOURLY_SURCHARGE, WHOLE_AMOUNT)}`
    : `+${formatPrice(PRESTATIONS_BASED_SURCHARGE, WHOLE_AMOUNT)}`;

type SurchargedDay = {
  selectedDate: DateTime;
  holidays: Universe['holidays'];
  universe: Pick<Universe, 'reference'>;
};

/** Returns a function that gives the surcharge text of a slot ("HH:mm"), or null without a surcharge. */
export const getSlotSurcharges = ({ selectedDate, holidays, universe }: SurchargedDay) => {
  const text = getSurchargeText(universe);
  const isWholeDaySurcharged = isAppointmentDailySurcharged(selectedDate, holidays);
  return (slot: string) => (isWholeDaySurcharged || getTimeSurchargeReason(slot) ? text : null);
};
