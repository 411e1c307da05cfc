import type { RequestErrors } from '@tolvik/common/bookings/basketState';
import type { Booking } from '@tolvik/common/bookings/types';
import type { ModificationStarters } from '../../shared/modificationStarters';

export type ModifyCleaningOrdersModalProps = {
  isVisible: boolean;
  onClose: () => void;
  booking: Booking;
  modifyCleaningOrders: ModificationStarters['modifyCleaningBooking'];
  isLoading: boolean;
  errors: RequestErrors;
};

/** Asks whether one session of a regular cleaning changes, or all of them. */
export const ModifyCleaningOrdersModal = (_: ModifyCleaningOrdersModalProps) => null;
