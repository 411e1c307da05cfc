/*
 * Asks the customer to confirm the report of a late pro. The modal keeps no state of its own: the
 * parent decides when it is open and sends the report. Both buttons show as loading while the
 * report is under way.
 */
import { getProName, getProPronoun } from '@tolvik/common/bookings/bookedPro';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.booking_infos.late_pro.modal');

type ReportLateProModalProps = {
  isOpen: boolean;
  booking: Booking;
  closeModal: () => void;
  /**
   * Pressing the primary button doesn't close the modal. `useReportLatePro` closes it once the
   * request has succeeded or failed.
   */
  onReportLatePro: () => void;
  isReporting: boolean;
};

const styles = StyleSheet.create({ texts: { gap: 15 } });

export const ReportLateProModal = ({
  isOpen,
  booking,
  closeModal,
  onReportLatePro,
  isReporting,
}: ReportLateProModalProps) => {
  // The title and the three lines share these values, so each translation can use the name, the
  // pronoun or both.
  const names = { proName: getProName(booking), pronoun: getProPronoun(booking) };
  return (
    <Modal
      isOpen={isOpen}
      title={t('.title', names)}
      secondaryButton={{ children: t('.button.secondary'), onPress: closeModal, isLoading: isReporting }}
      primaryButton={{ children: t('.button.primary'), onPress: onReportLatePro, isLoading: isReporting }}
    >
      <ModalContent>
        <View style={styles.texts}>
          <Text centered>{t('.content.line_1', names)}</Text>
          <Text centered>{t('.content.line_2', names)}</Text>
          <Text centered>{t('.content.line_3', names)}</Text>
        </View>
      </ModalContent>
    </Modal>
  );
};
