/*
 * Shows a dialog with two answers, where only the "no" button moves on.
 */
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('modals.secondary_appointment');

/**
 * The "yes" button and onClose both just call close, which leaves the customer on the current
 * screen to add times.
 */
type SecondaryAppointmentModalProps = { isOpen: boolean; close: () => void; navigate: () => void };

/** Suggests choosing more times, so that a pro is found sooner. */
export const SecondaryAppointmentModal = ({ isOpen, close, navigate }: SecondaryAppointmentModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={close}
    title={t('.title')}
    primaryButton={{ children: t('.buttons.yes'), onPress: close }}
    secondaryButton={{
      children: t('.buttons.no'),
      // Closes the dialog before navigating, so that it isn't left open over the next screen.
      onPress: () => {
        close();
        navigate();
      },
    }}
  >
    <ModalContent>
      <Text centered>{t('.content')}</Text>
    </ModalContent>
  </Modal>
);
