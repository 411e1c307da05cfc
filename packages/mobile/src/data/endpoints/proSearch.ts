import { isPending } from '@tolvik/common/bookings/status';
import type { ProGender } from '@tolvik/common/pros/types';
import { sendChange } from '@/data/http/sendChange';
import { type NewProRequest, potentials } from './potentials';

/** The server has applied the change if the potential is pending again. */
const getIfPending = async (publicId: string) => {
  const { data: potential } = await potentials.get(publicId);
  return isPending(potential) && potential;
};

/** Replaces the pro of an order: the order is cancelled, and its potential is pending again. */
export const proSearch = {
  findNewPro: (request: NewProRequest) =>
    sendChange(
      () => potentials.findNewPro(request),
      () => getIfPending(request.publicId),
    ),
  updatePotentialProGender: (request: { publicId: string; proGender: ProGender }) =>
    sendChange(
      () => potentials.updatePotentialProGender(request),
      async () => {
        const potential = await getIfPending(request.publicId);
        return potential && potential.pro_gender === request.proGender && potential;
      },
    ),
};
