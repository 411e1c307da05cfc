import type { Booking } from '@tolvik/common/bookings/types';
import type { CancelReason } from '../cancelReasons';
import type { CancelActions } from '../useCancelActions';
import type { CancelChoices } from '../useCancelChoices';

/** What every panel under the reason may draw on. */
export type PanelProps = {
  booking: Booking;
  currentCancelReason: CancelReason;
  choices: CancelChoices;
  actions: CancelActions;
};
