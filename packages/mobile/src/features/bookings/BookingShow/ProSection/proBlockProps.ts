/*
 * Gathers what a block about the booked pro needs: the order, its pro, picture data, an optional
 * user and, as `change`, the result of `useChangePro`.
 */
import type { BookedPro, OrderRecord } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import type { User } from '@/data/session/user';
import type { ProChange } from './useChangePro';

/** The props of both `Pro` and `ProRecurringChildcare`. */
export type ProBlockProps = {
  booking: OrderRecord;
  pro: BookedPro;
  cloudImageToken: string;
  defaultProProfilePicture: Config['default_pro_profile_picture'];
  user?: User;
  change: ProChange;
};
