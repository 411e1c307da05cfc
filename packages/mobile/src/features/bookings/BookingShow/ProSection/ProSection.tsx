import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { isHourlyBasedReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { Separator } from '@/ui/cards/Separator';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { Pro } from './Pro';
import { ProRecurringChildcare } from './ProRecurringChildcare';
import { useChangePro } from './useChangePro';

const t = translate('modals.change_pro');

type ChangeProModalProps = {
  isOpen: boolean;
  universeReference: string;
  closeModal: () => void;
  changePro: () => void;
};

/** Warns that all planned sessions will be cancelled. Only cleaning and childcare allow a change of pro. */
const ChangeProModal = ({ isOpen, universeReference, closeModal, changePro }: ChangeProModalProps) =>
  isHourlyBasedReference(universeReference) ? (
    <Modal
      isOpen={isOpen}
      title={t(`.${universeReference}.title`)}
      secondaryButton={{ children: t('base.cancel'), onPress: closeModal }}
      primaryButton={{ children: t('base.confirm'), onPress: changePro }}
    >
      <ModalContent>
        <Text centered>{t(`.${universeReference}.description`)}</Text>
      </ModalContent>
    </Modal>
  ) : null;

/** The pro of an order. Empty for a request, which has no pro yet. */
export const ProSection = memo(function ProSection({ booking }: { booking: Booking }) {
  const change = useChangePro(booking);
  if (!isOrder(booking) || !booking.pro) return null;
  const Block = isRecurringChildcare(booking) ? ProRecurringChildcare : Pro;
  return (
    <>
      <Block booking={booking} pro={booking.pro} change={change} />
      <ChangeProModal {...change.changeProModal} />
      <Separator thickness={5} />
    </>
  );
});
