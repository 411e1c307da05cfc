/*
 * Combines the time window, the modal and the request for a late pro's report into the state that
 * `AcceptedCard` shows. The button is offered only inside the window and only until a report is
 * known. Success closes the modal and turns on the alert; failure closes it and leaves the error
 * to the card.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useState } from 'react';
import { useClock } from '@/data/hooks/useClock';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { useReportLatePro as useReportLateProMutation } from '@/data/queries/bookingChanges';
import { proLate } from '@/integrations/messenger/messengerEvents';
import { useModalObject } from '@/ui/modals/useModalObject';
import { isLateProReportOffered } from './isLateProReportOffered';

const MINUTE_MS = 60_000;

/** Whether the customer can report a late pro, and the state of that report. */
export const useReportLatePro = (booking: Booking) => {
  const now = useClock(MINUTE_MS);
  const modal = useModalObject();
  const track = useTrackBooking(booking);
  // Remembers a success in this component, so the alert shows even while `booking` still holds the
  // old `pro_late`.
  const [hasReported, setHasReported] = useState(false);
  const { reportLatePro, isReportingLatePro, reportLateProError } = useReportLateProMutation(() => {
    setHasReported(true);
    modal.close();
  });
  const shouldShowProHasBeenReportedAsLateAlert =
    hasReported || (isOrder(booking) && booking.pro_late === true);

  return {
    shouldShowProHasBeenReportedAsLateAlert,
    shouldShowReportLateProButton:
      !shouldShowProHasBeenReportedAsLateAlert && isLateProReportOffered(booking, now),
    isReportLateProModalOpen: modal.isOpen,
    closeReportLateProModal: modal.close,
    openLateProModal: () => {
      modal.open();
      track('ProLateInformationCardClick');
    },
    submitReportLatePro: () => {
      // Without closing on error, the modal would stay open over the card, where the error and the
      // button for another try are shown.
      reportLatePro(booking.public_id, { onError: modal.close });
      proLate(localDateTime());
    },
    isReportingLatePro,
    reportLateProError,
  };
};
