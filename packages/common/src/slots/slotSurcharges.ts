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

/** Members see the standard amount too, though they may pay less. */
const getSurchargeText = (universe: Pick<Universe, 'reference'>) =>
  isCleaning(universe)
    ? `+${formatPricePerHour(HOURLY_SURCHARGE, WHOLE_AMOUNT)}`
    : `+${formatPrice(PRESTATIONS_BASED_SURCHARGE, WHOLE_AMOUNT)}`;

type SurchargedDay = {
  selectedDate: DateTime;
  holidays: Universe['holidays'];
  universe: Pick<Universe, 'reference'>;
};

/** Gives what each slot ("HH:mm") of a day costs more, or null. */
export const getSlotSurcharges = ({ selectedDate, holidays, universe }: SurchargedDay) => {
  const text = getSurchargeText(universe);
  const isWholeDaySurcharged = isAppointmentDailySurcharged(selectedDate, holidays);
  return (slot: string) => (isWholeDaySurcharged || getTimeSurchargeReason(slot) ? text : null);
};
