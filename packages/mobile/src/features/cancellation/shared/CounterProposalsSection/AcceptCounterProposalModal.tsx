import type { Booking, CounterProposal } from '@tolvik/common/bookings/types';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { AppointmentItem } from '../AppointmentItem';

const t = translate('screens.booking_infos.counter_proposals.modals.accept');

type AcceptCounterProposalModalProps = {
  isVisible: boolean;
  onClose: () => void;
  counterProposal: CounterProposal;
  booking: Booking;
  onAccept: (appointment: string) => void;
};

const styles = StyleSheet.create({ content: { gap: 15 } });

const isOnAnotherDay = (appointment: string, original?: string | null) =>
  Boolean(original) && !localDateTime(appointment).isSame(original ?? '', 'day');

/** Asks which of the proposed times the customer accepts. */
export function AcceptCounterProposalModal({
  isVisible,
  onClose,
  counterProposal: { appointments, pro },
  booking,
  onAccept,
}: AcceptCounterProposalModalProps) {
  const [selected, setSelected] = useState<string>();
  const accept = () => {
    if (selected) onAccept(selected);
    onClose();
  };
  return (
    <Modal
      isOpen={isVisible}
      onClose={onClose}
      title={t('.title')}
      primaryButton={{ children: t('base.accept'), isDisabled: !selected, onPress: accept }}
    >
      <ModalContent>
        <View style={styles.content}>
          {appointments.some((appointment) => isOnAnotherDay(appointment, booking.appointment)) ? (
            <Alert type="info" content={t('.warning_another_day', { proName: pro.first_name })} />
          ) : null}
          <View role="radiogroup" aria-label={t('.title')}>
            {appointments.map((appointment) => (
              <AppointmentItem
                key={appointment}
                appointment={appointment}
                isSelected={appointment === selected}
                onPress={() => setSelected(appointment)}
              />
            ))}
          </View>
        </View>
      </ModalContent>
    </Modal>
  );
}
