import { useIsMutating, useMutation } from '@tanstack/react-query';
import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking, Serialized } from '@tolvik/common/bookings/types';
import { useStore } from 'react-redux';
import { sendChange } from '@/core/http/sendChange';
import { orders } from '@/data/endpoints/orders';
import { potentials } from '@/data/endpoints/potentials';
import { generatePotential } from '@/data/store/slices/basket/thunks/generatePotential';
import type { RootState } from '@/data/store/store';
import { bookingUpdated } from '@/integrations/messenger/messengerEvents';
import { tryOrReport } from '@/integrations/tryOrReport';
import { clearCachedBooking } from './bookingCache';
import { toBookingParams } from './bookingKeys';

/** After a lost response, the customer can send the same update again without harm. */
const updatePotential = async (id: string, potential: PotentialRequest) =>
  (await potentials.update(id, potential)).data;

/**
 * The order changes only if its pro agrees. Until then, the server refuses other change requests: after a lost response,
 * looks whether this one has arrived.
 */
const createOrderChangeRequest = (id: string, potential: PotentialRequest) =>
  sendChange(
    async () => (await orders.createChangeRequest(id, potential)).data.order,
    async () => {
      const { data: order } = await orders.get(id);
      return order.pending_change_request === true && order;
    },
  );

/** Sends the basket as the new version of a booking. */
export const useModifyBooking = (booking: Booking | null, afterChange: (booking: Booking) => void) => {
  const { getState } = useStore<RootState>();
  const modification = { mutationKey: ['modification', booking?.public_id] };
  const { mutate, error } = useMutation({
    ...modification,
    meta: { change: 'modification' },
    mutationFn: async (previous: Booking): Promise<Serialized<Booking>> => {
      const send = isOrder(previous) ? createOrderChangeRequest : updatePotential;
      return send(previous.public_id, generatePotential(getState()));
    },
    onSuccess: (changed, previous) => {
      tryOrReport(() => bookingUpdated(changed));
      clearCachedBooking(toBookingParams(previous));
      afterChange(previous);
    },
  });
  return {
    modifyBooking: () => booking && mutate(booking),
    // Also true if the customer has gone back and returned before the response.
    isModifyingBooking: useIsMutating(modification) > 0,
    modifyBookingError: error,
  };
};
