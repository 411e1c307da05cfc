/*
 * Lets the customer pick one way to go on, and hands the chosen refusal to onRefuse. The options
 * are computed from the booking on each render, and only the picked value is kept in state.
 * Sending the refusal is left to the caller; the modal itself only opens the change of times where
 * the choice asks for it.
 */
import type { Booking, CounterProposal } from '@tolvik/common/bookings/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { View } from 'react-native';
import { RadioBlock, RadioBlockSeparators } from '@/ui/choices/RadioBlock';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import type { ModificationCallbacks } from '../modificationCallbacks';
import {
  type CounterProposalRefusal,
  getRefuseCounterProposalOptions,
  type RefusalValue,
} from './refuseCounterProposalOptions';

const t = translate('screens.booking_infos.counter_proposals.modals.refuse');

type RefuseCounterProposalModalProps = ModificationCallbacks & {
  isVisible: boolean;
  onClose: () => void;
  booking: Booking;
  counterProposal: CounterProposal;
  onRefuse: (refusal: CounterProposalRefusal) => void;
};

/** Asks how to continue without the proposed time, and then refuses the proposal. */
export function RefuseCounterProposalModal({
  isVisible,
  onClose,
  booking,
  counterProposal,
  onRefuse,
  modifyCleaningBooking,
  legacyModifyAppointment,
}: RefuseCounterProposalModalProps) {
  const [selectedValue, setSelectedValue] = useState<RefusalValue>();
  const options = getRefuseCounterProposalOptions(booking, counterProposal);
  // Looked up again on each render. If the booking changes and "wait" is no longer among the
  // options, this becomes undefined and the confirm button is disabled.
  const selected = options.find(({ value }) => value === selectedValue);

  // The modal closes first, then the refusal goes out, and only then may a screen for new times
  // open. That last step doesn't wait for the result of the refusal.
  const confirm = () => {
    if (!selected) return;
    onClose();
    onRefuse(selected);
    if (selected.value !== 'add_disponibility') return;
    // Cleaning bookings have their own way to change times. The other universes that offer
    // "add_disponibility" use the legacy one.
    if (isCleaningReference(booking.universe)) modifyCleaningBooking();
    else legacyModifyAppointment();
  };

  return (
    <Modal
      isOpen={isVisible}
      onClose={onClose}
      title={t('.title')}
      primaryButton={{ children: t('base.confirm'), isDisabled: !selected, onPress: confirm }}
    >
      <ModalContent>
        <View role="radiogroup" aria-label={t('.title')}>
          <RadioBlockSeparators>
            {options.map(({ value, title, content }) => (
              <RadioBlock
                key={value}
                title={title}
                checked={value === selectedValue}
                onPress={() => setSelectedValue(value)}
                alwaysShowContent
              >
                <Text>{content}</Text>
              </RadioBlock>
            ))}
          </RadioBlockSeparators>
        </View>
      </ModalContent>
    </Modal>
  );
}
