import type { Booking } from '@tolvik/common/bookings/types';
import type { User } from '@/data/session/user';
import type { ModificationStarters } from '@/features/bookings/shared/modificationStarters';
import type { BookingNotification } from '@/navigation/params';

export type BookingCancelModalProps = ModificationStarters & {
  isOpen: boolean;
  onClose: () => void;
  booking: Booking;
  /** What led to the booking. */
  notification?: BookingNotification;
  /** What the comment begins with. */
  cancellationMessage: string;
  user?: User;
};
