import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';

export type ModificationButtonProps = {
  hasNewModificationMode: boolean;
  booking: Booking;
  onCleaningModificationButtonPress: () => void;
  /** Why nothing can be changed for now. */
  modificationButtonDisabledReason?: string;
  isBookingToModifyLoading: boolean;
  isModificationButtonVisible: boolean;
  legacyModifyPrestations: () => void;
  legacyModifyAppointment: () => void;
  universe: Universe;
};

/** Begins a change of the booking. */
export const ModificationButton = (_: ModificationButtonProps) => null;
