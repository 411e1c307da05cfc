/*
 * Offers two radio choices with one confirm button and passes the decision on to the parent. The
 * only state kept here is the selected choice; visibility, closing and both follow-up actions come
 * in as props. Even when the parent asks for it, the dialog opens only while the booking still
 * waits for the exclusive pro, so fresh booking data can hide it without a call to onClose.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { getExclusiveProName, isWaitingForExclusivePro } from './exclusivePro';

const t = translate('screens.booking_infos.proposal_exclusive_pro_no_response_modal');

type ProposalExclusiveProNoResponseModalProps = {
  isVisible: boolean;
  onClose: () => void;
  booking: Booking;
  switchToPreferredPros: () => void;
  openBookingCancelModal: () => void;
};

const styles = StyleSheet.create({ content: { gap: 20 } });

const formatChoice = (wantsOtherPros: boolean) =>
  t(wantsOtherPros ? '.actions.contact_other_pros' : '.actions.cancel_my_booking');

/** Asks whether to contact other pros if the only requested pro does not answer. */
export function ProposalExclusiveProNoResponseModal({
  isVisible,
  onClose,
  booking,
  switchToPreferredPros,
  openBookingCancelModal,
}: ProposalExclusiveProNoResponseModalProps) {
  // Contacting other pros is preselected, so confirming without touching the radio buttons calls
  // switchToPreferredPros.
  const [wantsOtherPros, setWantsOtherPros] = useState(true);
  const proName = getExclusiveProName(booking);

  const confirm = () => {
    // Closes before either action starts. The dialog therefore can't show a failure of
    // switchToPreferredPros, which has to appear elsewhere on the screen.
    onClose();
    if (wantsOtherPros) switchToPreferredPros();
    else openBookingCancelModal();
  };
  return (
    <Modal
      isOpen={isVisible && isWaitingForExclusivePro(booking)}
      onClose={onClose}
      title={t('.title', { proName })}
      primaryButton={{ children: t('base.validate'), onPress: confirm }}
    >
      <ModalContent>
        <View style={styles.content}>
          <Text>{t('.header', { proName })}</Text>
          <Text.MDBold centered>{t('.which_action')}</Text.MDBold>
          <RadioButtons
            options={[true, false]}
            selected={wantsOtherPros}
            onSelect={setWantsOtherPros}
            formatOption={formatChoice}
          />
        </View>
      </ModalContent>
    </Modal>
  );
}
