import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBookingDialog } from '@/features/cancellation/shared/bookingDialog/useBookingDialog';
import type { ModificationCallbacks } from '@/features/cancellation/shared/modificationCallbacks';
import { RecurrentCleaningOrder } from '@/features/cancellation/shared/RecurrentCleaningOrder';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { useShowNextStep } from '@/ui/layout/useShowNextStep';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { getModificationButtonDisabledReason, isModificationButtonVisible } from './modificationRules';

const t = translate('screens.booking_infos.modify_cleaning_orders_modal');

type ModifyCleaningOrdersModalProps = {
  isVisible: boolean;
  onClose: () => void;
  booking: Booking;
  modifyCleaningOrders: ModificationCallbacks['modifyCleaningBooking'];
  isLoading: boolean;
  errors: ErrorTexts | null;
};

const styles = StyleSheet.create({ content: { gap: 15 } });

const formatChoice = (isAboutAll: boolean) =>
  t(isAboutAll ? '.actions.all_my_sessions' : '.actions.one_session');

/** Asks whether to modify one session of a regular cleaning, or all of them. */
export function ModifyCleaningOrdersModal({
  isVisible,
  onClose,
  booking,
  modifyCleaningOrders,
  isLoading,
  errors,
}: ModifyCleaningOrdersModalProps) {
  const [shouldUpdateAllOccurrences, setShouldUpdateAllOccurrences] = useState<boolean>();
  const [pickedId, setPickedId] = useState<string>();
  const pendingChange = getModificationButtonDisabledReason(booking);
  const canModify = isModificationButtonVisible(booking) && !pendingChange;
  const isOpen = useBookingDialog({
    booking,
    isOpen: isVisible,
    onClose,
    subject: canModify ? booking.type : undefined,
    explanation: pendingChange,
  });
  const sessions = (isOrder(booking) && booking.recurrence_orders) || [];
  // Undefined if the session was cancelled after the customer picked it.
  const picked = sessions.find(({ public_id }) => public_id === pickedId);
  const list = useShowNextStep(picked?.public_id);

  const startModification = () => {
    if (shouldUpdateAllOccurrences) modifyCleaningOrders({ shouldUpdateAllOccurrences });
    else if (picked)
      modifyCleaningOrders({ shouldUpdateAllOccurrences: false, recurrenceOrderPublicId: picked.public_id });
  };

  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      title={t('.title')}
      primaryButton={{
        children: t('base.next'),
        onPress: startModification,
        isDisabled: !shouldUpdateAllOccurrences && !picked,
        isLoading,
      }}
    >
      <ModalContent>
        <View style={styles.content}>
          <TopErrorAlert errors={errors} />
          <RadioButtons
            options={[false, true]}
            selected={shouldUpdateAllOccurrences}
            onSelect={setShouldUpdateAllOccurrences}
            formatOption={formatChoice}
          />
          {shouldUpdateAllOccurrences === false ? (
            <View ref={list} role="radiogroup" aria-label={formatChoice(false)}>
              {sessions.map((session) => (
                <RecurrentCleaningOrder
                  key={session.public_id}
                  recurrenceOrder={session}
                  selectedRecurrenceOrderPublicId={picked?.public_id}
                  onPress={setPickedId}
                />
              ))}
            </View>
          ) : null}
        </View>
      </ModalContent>
    </Modal>
  );
}
