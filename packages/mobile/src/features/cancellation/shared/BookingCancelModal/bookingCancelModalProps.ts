import type { Booking } from '@tolvik/common/bookings/types';
import type { User } from '@/data/session/user';
import type { BookingNotification } from '@/navigation/params';
import type { ModificationCallbacks } from '../modificationCallbacks';

export type BookingCancelModalProps = ModificationCallbacks & {
  isOpen: boolean;
  onClose: () => void;
  booking: Booking;
  /** The notification that opened the booking. */
  notification?: BookingNotification;
  /** The initial text of the comment. */
  cancellationMessage: string;
  user?: User;
};
