import { isPotential } from '@tolvik/common/bookings/bookingType';
import { isPending } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { PREVIOUS_PRO_CHOICES } from '@tolvik/common/pros/references';

const findExclusivePro = ({ pro_choices }: Booking) =>
  pro_choices?.find(({ choice }) => choice === PREVIOUS_PRO_CHOICES.ONLY)?.pro;

export const getExclusiveProName = (booking: Booking) => findExclusivePro(booking)?.first_name ?? '';

/** False if the notification is outdated: the pro has answered, or the request went to other pros. */
export const isWaitingForExclusivePro = (booking: Booking) =>
  isPotential(booking) &&
  isPending(booking) &&
  !booking.switched_to_preferred_pro_choice &&
  findExclusivePro(booking) !== undefined;
