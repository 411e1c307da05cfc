import type { FeatureScreens } from '@/navigation/featureScreens';
import { BookingShowTabs } from './BookingShow/BookingShowTabs';
import { BookingStatusDetails } from './BookingStatusDetails/BookingStatusDetails';
import { CelebrationOrder } from './CelebrationOrder/CelebrationOrder';

export const bookingsScreens: FeatureScreens = {
  BookingShow: () => BookingShowTabs,
  BookingStatusDetails: () => BookingStatusDetails,
  CelebrationOrder: () => CelebrationOrder,
};
