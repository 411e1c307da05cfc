/*
 * Shows the card of an accepted booking and lets the customer report a late pro.
 * `useReportLatePro` holds the state of that report and feeds three places: the primary button
 * that opens the modal, the modal that sends the report, and the alert on the card. While the
 * order is loading, the card keeps its title but leaves out the text and the details button.
 */
import { formatDayAndTime } from '@tolvik/common/bookings/appointmentTexts';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isNextSession } from '@tolvik/common/bookings/recurrence';
import { isChildcareFreeMeeting, isOrderLoading } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { InformationCard } from './InformationCard';
import { ReportLateProModal } from './latePro/ReportLateProModal';
import { useReportLatePro } from './latePro/useReportLatePro';
import { useOpenStatusDetails } from './useOpenStatusDetails';

const t = translate('screens.booking_infos.progress_card');

const getTitle = (booking: Booking) => {
  // The free meeting is tested first, so it wins over the recurrence: such a booking gets the
  // `free_meeting` title even if it is also a next session.
  if (isChildcareFreeMeeting(booking)) return t('.title.order_accepted.free_meeting');
  return t(`.title.order_accepted.${isNextSession(booking) ? 'with_recurrence' : 'no_recurrence'}`);
};

/**
 * Both texts receive the same two values, so either translation can name the pro and the date.
 */
const getText = (booking: Booking) =>
  t(`.content.order.${isChildcareFreeMeeting(booking) ? 'free_meeting' : 'confirmed'}`, {
    proName: getProName(booking),
    date: formatDayAndTime(booking.appointment),
  });

/** The alert after the customer has reported a late pro. */
const getReportAlert = (
  {
    shouldShowProHasBeenReportedAsLateAlert: isReported,
    reportLateProError: error,
  }: ReturnType<typeof useReportLatePro>,
  proName: string,
) => {
  // Success is tested first, so an error can't hide it. With neither, the result is undefined and
  // the card shows no alert.
  if (isReported)
    return {
      type: 'success' as const,
      content: t('screens.booking_infos.late_pro.success', { proName }),
    };
  return error ? { type: 'error' as const, content: error } : undefined;
};

export const AcceptedCard = ({ booking }: { booking: Booking }) => {
  const openStatusDetails = useOpenStatusDetails(booking);
  const latePro = useReportLatePro(booking);
  const track = useTrackBooking(booking);
  const proName = getProName(booking);
  const isLoading = isOrderLoading(booking);

  // Reached only through the secondary button, which is left out for childcare and for loading
  // orders.
  const showDetails = () => {
    track('PrepSessionInformationCardClick');
    openStatusDetails();
  };
  return (
    <>
      <InformationCard
        title={getTitle(booking)}
        text={isLoading ? undefined : getText(booking)}
        primaryButton={
          latePro.shouldShowReportLateProButton
            ? { children: t('.primary_button.pro_late', { proName }), onPress: latePro.openLateProModal }
            : undefined
        }
        secondaryButton={
          isChildcareReference(booking.universe) || isLoading
            ? undefined
            : { children: t('.secondary_button.show_details'), onPress: showDetails }
        }
        alertInfo={getReportAlert(latePro, proName)}
      />
      <ReportLateProModal
        isOpen={latePro.isReportLateProModalOpen}
        booking={booking}
        closeModal={latePro.closeReportLateProModal}
        onReportLatePro={latePro.submitReportLatePro}
        isReporting={latePro.isReportingLatePro}
      />
    </>
  );
};
