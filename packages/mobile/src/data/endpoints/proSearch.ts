import { isPending } from '@tolvik/common/bookings/status';
import type { ProGender } from '@tolvik/common/pros/types';
import { sendChange } from '@/data/http/sendChange';
import { type NewProRequest, potentials } from './potentials';

/** Returns the request if it is waiting for a pro again. */
const readWaiting = async (publicId: string) => {
  const potential = await potentials.get(publicId);
  return isPending(potential.data) && potential;
};

/** Replaces the pro of an order: the order is cancelled, and its request waits for another pro. */
export const proSearch = {
  findNewPro: (request: NewProRequest) =>
    sendChange(
      () => potentials.findNewPro(request),
      () => readWaiting(request.publicId),
    ),
  updatePotentialProGender: (request: { publicId: string; proGender: ProGender }) =>
    sendChange(
      () => potentials.updatePotentialProGender(request),
      () => readWaiting(request.publicId),
    ),
};
