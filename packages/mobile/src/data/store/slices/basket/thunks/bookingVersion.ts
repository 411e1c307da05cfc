import { describeBasket } from '@tolvik/common/basket/describeBasket';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isPending } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { createAction } from '../../../conventions/actions';
import { MODIFICATION_INITIALIZATION } from '../actionTypes';
import { reducer, type WithBasket } from '../reducer';

/** The parts of a booking that matter when the customer changes it. */
type BookingVersion = {
  /** From `describeBasket`. */
  contents: string;
  isPending: boolean;
  /** The pro has to answer a change request. The server does not say what it contains. */
  hasChangeRequest: boolean;
};

/** Reads the booking in the same way as when the customer starts to change it. */
export const readBookingVersion = ({ basket }: WithBasket, booking: Booking): BookingVersion => {
  const { updateAllOccurrences: shouldUpdateAllOccurrences, bookingToModify } = basket;
  const payload = { booking, universe: bookingToModify.universeAtDate, shouldUpdateAllOccurrences };
  return {
    contents: describeBasket(reducer(basket, createAction(MODIFICATION_INITIALIZATION.SUCCESS, payload))),
    isPending: isPending(booking),
    hasChangeRequest: isOrder(booking) && Boolean(booking.pending_change_request),
  };
};

type Comparison = {
  /** The booking when the customer started to change it. */
  loaded: BookingVersion;
  current: BookingVersion;
  /** The contents that the customer wants. */
  wanted: string;
  /** The contents of earlier requests without a usable response, oldest first. The server may have applied them. */
  unconfirmed: string[];
};

/** A change is not sent if an earlier attempt has made it, or if someone else has changed the booking. */
export const checkModification = ({ loaded, current, wanted, unconfirmed }: Comparison) => {
  if (JSON.stringify(current) === JSON.stringify(loaded)) return 'allowed';
  // If the change request comes from this phone, it is the last one that was sent.
  const contents = current.hasChangeRequest ? unconfirmed.at(-1) : current.contents;
  if (contents === wanted) return 'made';
  const isOwnChange = contents !== undefined && unconfirmed.includes(contents);
  return isOwnChange && current.isPending ? 'allowed' : 'outdated';
};
