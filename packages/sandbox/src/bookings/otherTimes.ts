import { addTime } from '../clock.ts';
import { findOffer } from '../records/catalogue/catalogue.ts';
import { surchargeOf } from './price.ts';
import type { BookingDetails } from './records.ts';

const HOUR = 60;
const DAY = 24 * HOUR;

/** A time some hours later, and one some days later. Both are bookable, and cost the same as the present one. */
export const findOtherTimes = (details: BookingDetails): string[] => {
  const { country_code, universe, appointment: present } = details;
  const [opening, closing] = findOffer(country_code, universe)?.hours ?? [0, 24];
  const isOffered = (appointment: string) => {
    const hour = Number(appointment.slice(11, 13));
    const isOpen = opening <= hour && hour < closing;
    return isOpen && surchargeOf({ ...details, appointment }) === surchargeOf(details);
  };
  return [HOUR, DAY].flatMap((step) => {
    const times = Array.from({ length: 14 }, (_, index) =>
      addTime(present ?? '', { minutes: step * (index + 1) }),
    );
    return times.find(isOffered) ?? [];
  });
};
