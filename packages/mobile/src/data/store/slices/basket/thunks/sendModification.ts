import { describeBasket } from '@tolvik/common/basket/describeBasket';
import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import { bookingMapper } from '@tolvik/common/bookings/bookingMapper';
import type { Booking, Serialized } from '@tolvik/common/bookings/types';
import { isRejection } from '@/core/http/ApiError';
import { watchSession } from '@/core/http/client';
import { sendChange } from '@/core/http/sendChange';
import type { WithBasket } from '../reducer';
import { getPreviousBookingOrNull } from '../selectors/bookings';
import { checkModification, readBookingVersion } from './bookingVersion';

export type ModificationRequests<Received> = {
  fetch: (id: string) => Promise<{ data: Received }>;
  send: (id: string, potential: PotentialRequest) => Promise<Received>;
};

/** What was sent without a usable response, for each booking that the customer is changing. */
const unconfirmedContents = new WeakMap<Booking, string[]>();

/**
 * Sends the changed basket. The request contains the whole booking, so it would undo what the pro or another phone has
 * changed since this phone loaded it. In that case, sends nothing and returns the booking as it is now.
 */
export const sendModification = async <Received extends Serialized<Booking>>(
  state: WithBasket,
  potential: PotentialRequest,
  { fetch, send }: ModificationRequests<Received>,
) => {
  const loadedBooking = getPreviousBookingOrNull(state);
  if (!loadedBooking) throw new Error('The basket contains no booking to change');
  const { public_id } = loadedBooking;
  const fetchCurrent = async () => {
    const { data: booking } = await fetch(public_id);
    return { booking, version: readBookingVersion(state, bookingMapper(booking)) };
  };

  const isSameSession = watchSession();
  const before = await fetchCurrent();
  const loaded = readBookingVersion(state, loadedBooking);
  const wanted = describeBasket(state.basket);
  const unconfirmed = unconfirmedContents.get(loadedBooking) ?? [];
  const check = checkModification({ loaded, current: before.version, wanted, unconfirmed });
  if (check !== 'allowed') return { booking: before.booking, isOutdated: check === 'outdated' };
  if (!isSameSession()) throw new Error('The customer signed out before the change was sent');

  try {
    const booking = await sendChange(
      () => send(public_id, potential),
      async () => {
        const after = await fetchCurrent();
        const isRequested = after.version.hasChangeRequest && !before.version.hasChangeRequest;
        return (isRequested || after.version.contents === wanted) && after.booking;
      },
    );
    return { booking, isOutdated: false };
  } catch (error) {
    // While the pro has to answer a change request, the server accepts no other.
    const isUnconfirmed = !isRejection(error) && !before.version.hasChangeRequest;
    if (isUnconfirmed) unconfirmedContents.set(loadedBooking, [...unconfirmed, wanted]);
    throw error;
  }
};
