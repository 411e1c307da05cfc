import type { BookedPro, OrderRecord } from '@tolvik/common/bookings/types';
import type { Config } from '@tolvik/common/config';
import type { User } from '@/data/session/user';

/** What each way to present the pro of a session is given. */
export type ProBlockProps = {
  booking: OrderRecord;
  pro: BookedPro;
  cloudImageToken: string;
  defaultProProfilePicture: Config['default_pro_profile_picture'];
  user?: User;
};
