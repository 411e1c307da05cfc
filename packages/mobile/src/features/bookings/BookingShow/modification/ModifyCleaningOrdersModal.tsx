/*
 * Collects the answer in two steps: first one session or all, then, for one session, which of
 * them. Both answers are local state and reach the parent only when Next is pressed. The dialog
 * doesn't close itself after that: the parent controls isVisible, isLoading and errors, so it can
 * stay open while the session loads or after a failure.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppointmentItem } from '@/features/cancellation/shared/AppointmentItem';
import type { ModificationCallbacks } from '@/features/cancellation/shared/modificationCallbacks';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { useShowNextStep } from '@/ui/layout/useShowNextStep';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';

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

/**
 * Labels the radio buttons and also gives the list of sessions its accessible name.
 */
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
  // Undefined until the customer chooses, so neither option is preselected. The list of sessions
  // compares with false exactly and therefore stays hidden until then.
  const [shouldUpdateAllOccurrences, setShouldUpdateAllOccurrences] = useState<boolean>();
  // Survives a switch to "all sessions" and back. Neither answer is cleared on closing, so both
  // remain for as long as this component is mounted.
  const [pickedId, setPickedId] = useState<string>();
  // Empty if the booking is not an order or has no recurrence_orders. Next can then be enabled
  // only by choosing all sessions.
  const sessions = (isOrder(booking) && booking.recurrence_orders) || [];
  const list = useShowNextStep(pickedId);

  return (
    <Modal
      isOpen={isVisible}
      onClose={onClose}
      title={t('.title')}
      primaryButton={{
        children: t('base.next'),
        // The picked id is dropped if all sessions are chosen. For example, picking session A and
        // then switching to all sends true with an undefined id, while switching back sends false
        // with A. Next is disabled as long as there is neither "all" nor a picked session.
        onPress: () =>
          modifyCleaningOrders({
            shouldUpdateAllOccurrences,
            recurrenceOrderPublicId: shouldUpdateAllOccurrences ? undefined : pickedId,
          }),
        isDisabled: !shouldUpdateAllOccurrences && !pickedId,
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
              {sessions.map(({ public_id, appointment }) => (
                <AppointmentItem
                  key={public_id}
                  appointment={appointment}
                  isSelected={public_id === pickedId}
                  onPress={() => setPickedId(public_id)}
                />
              ))}
            </View>
          ) : null}
        </View>
      </ModalContent>
    </Modal>
  );
}
