import type { Booking } from '@tolvik/common/bookings/types';
import type { CancelReason } from '../cancelReasons';
import type { CancelActions } from '../useCancelActions';
import type { CancelChoices } from '../useCancelChoices';

/** The props of all panels below the chosen reason. */
export type PanelProps = {
  booking: Booking;
  currentCancelReason: CancelReason;
  choices: CancelChoices;
  actions: CancelActions;
};
