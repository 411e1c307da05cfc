import type { FeatureScreens } from '@/navigation/featureScreens';
import { BookingShowTabs } from './BookingShow/BookingShowTabs';
import { BookingStatusDetails } from './BookingStatusDetails/BookingStatusDetails';
import { CelebrationOrder } from './CelebrationOrder/CelebrationOrder';
import { PauseRecurrenceConfirmation } from './PauseRecurrenceConfirmation/PauseRecurrenceConfirmation';
import { PauseRecurrencePickDateRange } from './PauseRecurrencePickDateRange/PauseRecurrencePickDateRange';
import { RecurrenceOrderDetails } from './RecurrenceOrderDetails/RecurrenceOrderDetails';

export const bookingsScreens: FeatureScreens = {
  BookingShow: () => BookingShowTabs,
  BookingStatusDetails: () => BookingStatusDetails,
  CelebrationOrder: () => CelebrationOrder,
  PauseRecurrenceConfirmation: () => PauseRecurrenceConfirmation,
  PauseRecurrencePickDateRange: () => PauseRecurrencePickDateRange,
  RecurrenceOrderDetails: () => RecurrenceOrderDetails,
};
