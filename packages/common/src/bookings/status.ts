import { isChildcareReference } from '../catalogue/universes';
import { isOrder, isPotential } from './bookingType';
import { CANCELLED_STATUSES, ORDER_PENDING_STAGES, POTENTIAL_PENDING_STAGES } from './references';
import type { Booking, BookingStage, BookingType } from './types';

type Staged = { type: BookingType; stage: BookingStage };

/** Waiting: an order for its day, a potential for a pro. */
export const isPending = (booking: Staged) =>
  (isOrder(booking) && ORDER_PENDING_STAGES.includes(booking.stage)) || mayHaveCounterProposals(booking);

export const isNotPending = (booking: Staged) => !isPending(booking);

/** As long as no pro has accepted, one may propose another time. */
export const mayHaveCounterProposals = (booking: Staged) =>
  isPotential(booking) && POTENTIAL_PENDING_STAGES.includes(booking.stage);

export const isCancelled = ({ stage }: Pick<Staged, 'stage'>) => CANCELLED_STATUSES.includes(stage);

/** The meeting that comes before a regular childcare. */
export const isChildcareFreeMeeting = (booking?: { universe: string; free_meeting?: boolean } | null) =>
  !!booking?.free_meeting && isChildcareReference(booking.universe);

/** The server decides whether a change can still be asked for. */
export const isPossibleToModify = (booking: Booking) =>
  isOrder(booking) ? booking.change_request_possible : booking.change_possible;
