import type { Booking } from '@tolvik/common/bookings/types';

export type ProposalExclusiveProNoResponseModalProps = {
  isVisible: boolean;
  onClose: () => void;
  booking: Booking;
  switchToPreferredPros: () => void;
  openBookingCancelModal: () => void;
};

/** Asks whether a request whose only pro stays silent goes to other pros. */
export const ProposalExclusiveProNoResponseModal = (_: ProposalExclusiveProNoResponseModalProps) => null;
