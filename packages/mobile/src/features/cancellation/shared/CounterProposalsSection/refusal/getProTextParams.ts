import { formatProSearchEnd } from '@tolvik/common/bookings/proSearchEnd';
import type { Booking } from '@tolvik/common/bookings/types';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';

/** How texts speak of the pros who may still take the request, and until when they may. */
export const getProTextParams = (booking: Booking) => {
  const { universe } = booking;
  const proGender = getDefaultGenderByUniverse(universe);
  return {
    gender: proGender,
    proJob: getFormattedProJobDescription({ universe, proGender }),
    proJobs: getFormattedProJobDescription({ universe, proGender, isPluralized: true }),
    noProTime: formatProSearchEnd(booking),
  };
};
