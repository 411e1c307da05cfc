/*
 * Keeps the open state of the cancellation and tip dialogs, independently of each other, and
 * reports each opening through `useTrackBooking`. Closing is not tracked.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { useCallback } from 'react';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { useModalObject } from '@/ui/modals/useModalObject';

/** The state of the dialogs that several sections of the screen can open. */
export const useBookingDialogs = (booking?: Booking) => {
  const track = useTrackBooking(booking);
  const { isOpen: isCancelModalOpen, open: openCancel, close: closeCancelModal } = useModalObject();
  const { isOpen: isGiveTipModalVisible, open: openTip, close: closeGiveTipModal } = useModalObject();

  // Memoised, so the callback keeps its identity as long as `openCancel` and `track` keep theirs.
  const openBookingCancelModal = useCallback(() => {
    openCancel();
    track('CancelButtonClick');
  }, [openCancel, track]);

  const openGiveTipModal = useCallback(() => {
    openTip();
    track('TipInformationCardClick');
  }, [openTip, track]);

  return {
    isCancelModalOpen,
    openBookingCancelModal,
    closeCancelModal,
    isGiveTipModalVisible,
    openGiveTipModal,
    closeGiveTipModal,
  };
};
