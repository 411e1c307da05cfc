/*
 * Mounts the dialogs of the booking screen side by side, each with an open flag and a closing
 * callback from `infos`. No state is kept here: a dialog opens when its flag changes, and its
 * callbacks lead back to `infos`. One dialog can lead to another, since
 * `ProposalExclusiveProNoResponseModal` receives the function that opens the cancellation dialog.
 */
import { translate } from '@tolvik/common/texts/translate';
import { BookingCancelModal } from '@/features/cancellation/shared/BookingCancelModal/BookingCancelModal';
import { PushPermissionRequest } from '@/features/home/shared/prompts/PushPermissionRequest';
import { ProposalExclusiveProNoResponseModal } from '../exclusivePro/ProposalExclusiveProNoResponseModal';
import { GiveTip } from '../GiveTip/GiveTip';
import { ModifyCleaningOrdersModal } from '../modification/ModifyCleaningOrdersModal';
import type { LoadedBookingInfos } from './useBookingInfos';

const t = translate('screens.booking_infos');

/** The dialogs of the screen. `GiveTip` also shows alerts on the screen itself. */
export const BookingDialogs = (infos: LoadedBookingInfos) => {
  const { booking, notification, openBookingCancelModal, modifyCleaningBooking } = infos;
  // The key ties the state of `GiveTip` to one booking. Another booking mounts it anew, so a tip
  // chosen for one session isn't carried over to the next, while a refetch of the same booking
  // keeps the choice. The other dialogs have no key and stay mounted when the booking changes.
  return (
    <>
      <PushPermissionRequest
        isOpen={infos.isPushPermissionRequestModalOpen}
        onClose={infos.closePushPermissionRequestModal}
      />
      <BookingCancelModal
        isOpen={infos.isCancelModalOpen}
        onClose={infos.closeCancelModal}
        booking={booking}
        notification={notification}
        cancellationMessage={
          infos.hasProposalExclusiveProNoResponseNotification ? t('.only_pro_no_response') : ''
        }
        legacyModifyAppointment={infos.legacyModifyAppointment}
        modifyCleaningBooking={modifyCleaningBooking}
      />
      <ProposalExclusiveProNoResponseModal
        isVisible={infos.isExclusiveProNoResponseModalVisible}
        onClose={infos.closeExclusiveProNoResponseModal}
        booking={booking}
        switchToPreferredPros={infos.switchToPreferredPros}
        openBookingCancelModal={openBookingCancelModal}
      />
      <ModifyCleaningOrdersModal
        isVisible={infos.isModifyCleaningOrdersModalVisible}
        onClose={infos.closeModifyCleaningOrdersModal}
        booking={booking}
        modifyCleaningOrders={modifyCleaningBooking}
        isLoading={infos.isBookingToModifyLoading}
        errors={infos.modificationErrors}
      />
      <GiveTip
        key={booking.public_id}
        isGiveTipModalVisible={infos.isGiveTipModalVisible}
        openGiveTipModal={infos.openGiveTipModal}
        closeGiveTipModal={infos.closeGiveTipModal}
        notification={notification}
        booking={booking}
      />
    </>
  );
};
