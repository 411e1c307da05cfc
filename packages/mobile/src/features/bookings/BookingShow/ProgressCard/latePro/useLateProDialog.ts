/*
 * Links the modal for a late pro to `useBookingDialog`. While a report is possible the booking's
 * id is passed as subject, and once the pro is known as late a success text is passed as
 * explanation. At most one of the two is set, since a reported booking can't be reported again.
 */
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useBookingDialog } from '@/features/cancellation/shared/bookingDialog/useBookingDialog';
import { useModalObject } from '@/ui/modals/useModalObject';
import { isLateProReportOffered } from './isLateProReportOffered';

const t = translate('screens.booking_infos.late_pro');

/**
 * The strict comparison turns a missing or null `pro_late` into false.
 */
export const isKnownAsLate = (booking: Booking) =>
  isOrder(booking) && booking.stage === 'Accepted' && booking.pro_late === true;

/** The state of the dialog that reports a late pro. */
export const useLateProDialog = (booking: Booking) => {
  const dialog = useModalObject();
  const isReported = isKnownAsLate(booking);
  const canReport = !isReported && isLateProReportOffered(booking, localDateTime());
  const isOpen = useBookingDialog({
    booking,
    isOpen: dialog.isOpen,
    onClose: dialog.close,
    subject: canReport ? booking.public_id : undefined,
    explanation: isReported ? t('.success', { proName: getProName(booking) }) : undefined,
  });
  // `isOpen` comes after the spread, so the answer of `useBookingDialog` replaces the modal's own
  // flag.
  return { ...dialog, isOpen };
};
