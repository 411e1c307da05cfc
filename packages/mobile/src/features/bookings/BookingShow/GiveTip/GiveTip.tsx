import type { Booking } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import type { BookingNotification } from '@/navigation/params';

export type GiveTipProps = {
  isGiveTipModalVisible: boolean;
  openGiveTipModal: () => void;
  closeGiveTipModal: () => void;
  notification?: BookingNotification;
  cloudImageToken: string;
  defaultProProfilePicture: Config['default_pro_profile_picture'];
  booking: Booking;
};

/** The dialog of a tip, and what became of it. */
export const GiveTip = (_: GiveTipProps) => null;
