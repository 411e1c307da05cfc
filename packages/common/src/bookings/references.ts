import type { BookingStage } from './types';

export const BOOKING_TYPES = { POTENTIAL: 'potential', ORDER: 'order' } as const;

export const POTENTIAL_PENDING_STAGES: BookingStage[] = ['Received', 'Proposed'];
export const ORDER_PENDING_STAGES: BookingStage[] = ['Accepted'];
/** The session will not take place. */
export const CANCELLED_STATUSES: BookingStage[] = ['Cancelled', 'Pro Cancellation', 'Not Honored', 'No Pros'];
