import type { Booking } from '@tolvik/common/bookings/types';
import type { User } from '@/data/session/user';
import type { BookingNotification } from '@/navigation/params';
import type { ModificationCallbacks } from '../modificationCallbacks';

export type BookingCancelModalProps = ModificationCallbacks & {
  isOpen: boolean;
  onClose: () => void;
  booking: Booking;
  /** What led to the booking. */
  notification?: BookingNotification;
  /** What the comment begins with. */
  cancellationMessage: string;
  user?: User;
};
