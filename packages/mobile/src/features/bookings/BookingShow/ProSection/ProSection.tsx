import type { Booking } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import type { User } from '@/data/session/user';

export type ProSectionProps = {
  booking: Booking;
  cloudImageToken: string;
  defaultProProfilePicture: Config['default_pro_profile_picture'];
  user?: User;
};

/** Who comes. */
export const ProSection = (_: ProSectionProps) => null;
