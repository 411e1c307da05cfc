import { orders } from './orders';
import { potentials } from './potentials';

/** The order that a pro has accepted, or the next one of several. */
export const findNextOrder = async (potentialPublicId: string) => {
  const next = (await potentials.getNextOrder(potentialPublicId))?.data;
  return next?.public_id ? (await orders.get(next.public_id)).data : undefined;
};
