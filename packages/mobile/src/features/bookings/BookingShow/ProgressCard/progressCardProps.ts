import type { Booking } from '@tolvik/common/bookings/types';
import type { User } from '@/data/session/user';

/** Each card takes what it needs of these. */
export type ProgressCardProps = { booking: Booking; openGiveTipModal: () => void; user?: User };
