/*
 * Maps the names of the booking screens to their components, for the navigation to pick up.
 */
import type { FeatureScreens } from '@/navigation/featureScreens';
import { BookingProDetails } from './BookingProDetails/BookingProDetails';
import { BookingShowTabs } from './BookingShow/BookingShowTabs';
import { BookingStatusDetails } from './BookingStatusDetails/BookingStatusDetails';
import { BookingsListTabs } from './Bookings/BookingsListTabs';
import { CelebrationOrder } from './CelebrationOrder/CelebrationOrder';
import { Messages } from './Messages/Messages';
import { PauseRecurrenceConfirmation } from './PauseRecurrenceConfirmation/PauseRecurrenceConfirmation';
import { PauseRecurrencePickDateRange } from './PauseRecurrencePickDateRange/PauseRecurrencePickDateRange';
import { RecurrenceOrderDetails } from './RecurrenceOrderDetails/RecurrenceOrderDetails';

/**
 * The values are functions, so a component is read from its import only when its function is
 * called, not while this module loads. That matters if a screen and the navigation import each
 * other. The satisfies check keeps the exact names in the type, where an annotation would widen
 * them to those of FeatureScreens.
 */
export const bookingsScreens = {
  Bookings: () => BookingsListTabs,
  Messages: () => Messages,
  BookingProDetails: () => BookingProDetails,
  BookingShow: () => BookingShowTabs,
  BookingStatusDetails: () => BookingStatusDetails,
  CelebrationOrder: () => CelebrationOrder,
  PauseRecurrenceConfirmation: () => PauseRecurrenceConfirmation,
  PauseRecurrencePickDateRange: () => PauseRecurrencePickDateRange,
  RecurrenceOrderDetails: () => RecurrenceOrderDetails,
} satisfies FeatureScreens;
