import { isPending } from '@tolvik/common/bookings/status';
import type { ProGender } from '@tolvik/common/pros/types';
import { sendChange } from '@/data/http/sendChange';
import { type NewProRequest, potentials } from './potentials';

/** Gives the request if it waits for a pro again. */
const readWaiting = async (publicId: string) => {
  const potential = await potentials.get(publicId);
  return isPending(potential.data) && potential;
};

/** Looks for somebody else in place of the pro of an order, which becomes a request again. */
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
