import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import type { User } from '@/data/session/user';
import { trackBookingInfosEvent } from '@/integrations/tracking/events/bookingInfos';
import { useModalObject } from '@/ui/modals/useModalObject';
import {
  getModificationButtonDisabledReason,
  isModificationButtonVisible,
  isRecurringCleaningOrder,
} from './modificationRules';
import { type CleaningChangeOptions, useCleaningChange } from './useCleaningChange';

type ModificationOptions = Omit<CleaningChangeOptions, 'onReady'> & { user?: User };

/** Starts to modify a cleaning. For a regular one, a dialog first asks which sessions to modify. */
export const useModification = ({ user, ...options }: ModificationOptions) => {
  const { booking, resetBasketBeforeModification } = options;
  const dialog = useModalObject();
  const { modifyCleaningBooking, abandonChange, changeErrors } = useCleaningChange({
    ...options,
    onReady: dialog.close,
  });

  return {
    hasNewModificationMode: isCleaningReference(booking?.universe),
    modificationButtonDisabledReason: getModificationButtonDisabledReason(booking),
    isModificationButtonVisible: isModificationButtonVisible(booking),
    isModifyCleaningOrdersModalVisible: dialog.isOpen,
    closeModifyCleaningOrdersModal: () => {
      abandonChange();
      dialog.close();
    },
    onCleaningModificationButtonPress: () => {
      if (!booking || !isRecurringCleaningOrder(booking)) return modifyCleaningBooking();
      resetBasketBeforeModification('cleaning');
      dialog.open();
      trackBookingInfosEvent({ eventType: 'ModifySessionsButtonClick', booking, user });
    },
    modifyCleaningBooking,
    /** Empty while the dialog is open, because it shows the errors itself. */
    modificationErrors: dialog.isOpen ? [] : changeErrors,
  };
};
