import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isPending } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import type { ProGender } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { sendChange } from '@/core/http/sendChange';
import { orders } from './orders';
import { type NewProRequest, potentials } from './potentials';

const t = translate('alerts');

/** `booking` is the one on screen, with the pro whom the customer wants to replace. */
type Replacement<Request> = Request & { booking: Booking };

/** The pro may have been replaced already: the new one would be dismissed unseen. */
const checkPro = async (booking: Booking) => {
  if (!isOrder(booking)) return;
  const current = (await orders.get(booking.public_id).catch(() => undefined))?.data;
  const hasChanged = current?.stage !== booking.stage || current.pro?.public_id !== booking.pro?.public_id;
  if (current && hasChanged) throw new Error(t('.booking_changed'));
};

/** The server has applied the change if the potential is pending again. */
const getIfPending = async (publicId: string) => {
  const { data: potential } = await potentials.get(publicId);
  return isPending(potential) && potential;
};

/** Replaces the pro of an order: the order is cancelled, and its potential is pending again. */
export const proSearch = {
  findNewPro: async ({ booking, ...request }: Replacement<NewProRequest>) => {
    await checkPro(booking);
    return sendChange(
      () => potentials.findNewPro(request),
      () => getIfPending(request.publicId),
    );
  },
  updatePotentialProGender: async ({
    booking,
    ...request
  }: Replacement<{ publicId: string; proGender: ProGender }>) => {
    await checkPro(booking);
    return sendChange(
      () => potentials.updatePotentialProGender(request),
      async () => {
        const potential = await getIfPending(request.publicId);
        return potential && potential.pro_gender === request.proGender && potential;
      },
    );
  },
};
