import { isChildcareReference } from '../catalogue/universes';
import { isOrder, isPotential } from './bookingType';
import type { Booking, BookingStage, BookingType } from './types';

const ORDER_PENDING_STAGES: BookingStage[] = ['Accepted'];
const POTENTIAL_PENDING_STAGES: BookingStage[] = ['Received', 'Proposed'];
/** The session will not take place. */
const CANCELLED_STATUSES: BookingStage[] = ['Cancelled', 'Pro Cancellation', 'Not Honored', 'No Pros'];

type Staged = { type: BookingType; stage: BookingStage };

/** An order that waits for its session, or a potential that waits for a pro. */
export const isPending = (booking: Staged) =>
  (isOrder(booking) && ORDER_PENDING_STAGES.includes(booking.stage)) || mayHaveCounterProposals(booking);

/** A pro has accepted the request, but its order, which names the pro, has not loaded yet. */
export const isOrderLoading = (booking: Staged) => isPotential(booking) && booking.stage === 'Accepted';

export const isNotPending = (booking: Staged) => !isPending(booking);

/** Until a pro has accepted, pros can propose other times. */
export const mayHaveCounterProposals = (booking: Staged) =>
  isPotential(booking) && POTENTIAL_PENDING_STAGES.includes(booking.stage);

export const isCancelled = ({ stage }: Pick<Staged, 'stage'>) => CANCELLED_STATUSES.includes(stage);

/** The free meeting with the pro before recurring childcare begins. */
export const isChildcareFreeMeeting = (booking?: { universe: string; free_meeting?: boolean } | null) =>
  !!booking?.free_meeting && isChildcareReference(booking.universe);

/** The server decides whether a booking can still be modified. */
export const isPossibleToModify = (booking: Booking) =>
  isOrder(booking) ? booking.change_request_possible : booking.change_possible;
