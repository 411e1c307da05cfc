import type { FeatureScreens } from '@/navigation/featureScreens';
import { BookingShowTabs } from './BookingShow/BookingShowTabs';

export const bookingsScreens: FeatureScreens = {
  BookingShow: () => BookingShowTabs,
};
