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

/** Changes a cleaning, after the question which of its sessions are meant. */
export const useModification = ({ user, ...options }: ModificationOptions) => {
  const { booking, resetBasketBeforeModification } = options;
  const question = useModalObject();
  const { modifyCleaningBooking, abandonChange, changeErrors } = useCleaningChange({
    ...options,
    onReady: question.close,
  });

  return {
    hasNewModificationMode: isCleaningReference(booking?.universe),
    modificationButtonDisabledReason: getModificationButtonDisabledReason(booking),
    isModificationButtonVisible: isModificationButtonVisible(booking),
    isModifyCleaningOrdersModalVisible: question.isOpen,
    closeModifyCleaningOrdersModal: () => {
      abandonChange();
      question.close();
    },
    onCleaningModificationButtonPress: () => {
      if (!booking || !isRecurringCleaningOrder(booking)) return modifyCleaningBooking();
      resetBasketBeforeModification('cleaning');
      question.open();
      trackBookingInfosEvent({ eventType: 'ModifySessionsButtonClick', booking, user });
    },
    modifyCleaningBooking,
    /** The question shows its own errors: these are of a change that began elsewhere. */
    modificationErrors: question.isOpen ? [] : changeErrors,
  };
};
