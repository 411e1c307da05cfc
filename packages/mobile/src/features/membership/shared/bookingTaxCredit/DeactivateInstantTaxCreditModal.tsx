import { isRecurrentRecurrence } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.booking_infos.instant_tax_credit.modal');

/** Explains what the customer will pay without the tax credit. */
export const getText = ({ universe, weekly_recurrence, total_price }: Booking) => {
  const amount = formatPrice(total_price);
  if (isChildcareReference(universe)) return t('.text_childcare', { amount });
  return t(isRecurrentRecurrence(weekly_recurrence) ? '.text_cleaning_recurring' : '.text_cleaning_spot', {
    amount,
  });
};

type DeactivateInstantTaxCreditModalProps = {
  isOpen: boolean;
  onClose: () => void;
  deactivate: () => void;
  booking: Booking;
};

export const DeactivateInstantTaxCreditModal = ({
  isOpen,
  onClose,
  deactivate,
  booking,
}: DeactivateInstantTaxCreditModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title')}
    secondaryButton={{ children: t('base.cancel'), onPress: onClose }}
    primaryButton={{ children: t('.deactivate_button'), onPress: deactivate }}
  >
    <ModalContent>
      <Text centered>{getText(booking)}</Text>
    </ModalContent>
  </Modal>
);
