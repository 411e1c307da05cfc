import type { Booking } from '@tolvik/common/bookings/types';
import { useCallback } from 'react';
import type { User } from '@/data/session/user';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { useModalObject } from '@/ui/modals/useModalObject';

/** The state of the dialogs that several sections of the screen can open. */
export const useBookingDialogs = (booking?: Booking, user?: User) => {
  const { isOpen: isCancelModalOpen, open: openCancel, close: closeCancelModal } = useModalObject();
  const { isOpen: isGiveTipModalVisible, open: openTip, close: closeGiveTipModal } = useModalObject();

  const openBookingCancelModal = useCallback(() => {
    openCancel();
    if (booking) trackBookingInfosEvent({ eventType: 'CancelButtonClick', booking, user });
  }, [openCancel, booking, user]);

  const openGiveTipModal = useCallback(() => {
    openTip();
    if (booking) trackBookingInfosEvent({ eventType: 'TipInformationCardClick', booking, user });
  }, [openTip, booking, user]);

  return {
    isCancelModalOpen,
    openBookingCancelModal,
    closeCancelModal,
    isGiveTipModalVisible,
    openGiveTipModal,
    closeGiveTipModal,
  };
};
