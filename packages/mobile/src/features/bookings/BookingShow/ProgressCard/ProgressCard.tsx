import type { Booking } from '@tolvik/common/bookings/types';
import type { User } from '@/data/session/user';

export type ProgressCardProps = { booking: Booking; openGiveTipModal: () => void; user?: User };

/** Where the booking stands, and the one thing to do now. */
export const ProgressCard = (_: ProgressCardProps) => null;
