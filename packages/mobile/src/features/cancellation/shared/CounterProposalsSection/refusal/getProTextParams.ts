/*
 * Derives from a booking the values that refusal texts insert.
 */
import { formatProSearchEnd } from '@tolvik/common/bookings/proSearchEnd';
import type { Booking } from '@tolvik/common/bookings/types';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';

/** Text parameters about the pros who can still accept the request, and their deadline. */
export const getProTextParams = (booking: Booking) => {
  const { universe } = booking;
  // Taken from the universe, not from the gender on the booking, and shared by the singular and
  // plural job names so that the wording agrees.
  const proGender = getDefaultGenderByUniverse(universe);
  return {
    gender: proGender,
    proJob: getFormattedProJobDescription({ universe, proGender }),
    proJobs: getFormattedProJobDescription({ universe, proGender, isPluralized: true }),
    noProTime: formatProSearchEnd(booking),
  };
};
