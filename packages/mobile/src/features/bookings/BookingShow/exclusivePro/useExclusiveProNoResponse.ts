/*
 * Combines the notification that opened the screen with a local flag to decide whether the dialog
 * is due, and supplies the action that asks other pros. Nothing here clears the flag, so a closed
 * dialog stays closed while the screen is mounted. The state of the booking isn't checked here;
 * the dialog does that itself.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { useBoolean } from '@/data/hooks/useBoolean';
import { useAcceptOtherPros } from '@/data/queries/bookingChanges';
import { NOTIFICATIONS_QUERY_KEY } from '@/data/queries/notifications';
import { queryClient } from '@/data/queries/queryClient';
import type { BookingNotification } from '@/navigation/params';

type ExclusiveProOptions = { booking?: Booking; notification?: BookingNotification };

/** Opens a dialog, once for each visit, if the only requested pro does not answer. */
export const useExclusiveProNoResponse = ({ booking, notification }: ExclusiveProOptions) => {
  const { value: isAnswered, setTrue: closeExclusiveProNoResponseModal } = useBoolean(false);
  const { acceptOtherPros, acceptOtherProsError } = useAcceptOtherPros(() =>
    queryClient.resetQueries({ queryKey: NOTIFICATIONS_QUERY_KEY }),
  );
  const isNotified = notification === 'proposal_exclusive_pro_no_response';

  return {
    hasProposalExclusiveProNoResponseNotification: isNotified,
    isExclusiveProNoResponseModalVisible: isNotified && !isAnswered,
    closeExclusiveProNoResponseModal,
    switchToPreferredPros: () => {
      // Does nothing while the booking is still loading, as there is no id to send.
      if (booking) acceptOtherPros(booking.public_id);
    },
    switchToPreferredProsError: acceptOtherProsError,
  };
};
