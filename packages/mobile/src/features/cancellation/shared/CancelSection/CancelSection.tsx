import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { Button } from '@/ui/buttons/Button';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { BookingSection } from '../BookingSection';
import { CancellationModal } from '../CancellationModal';
import { getButtonKey, getConditionsKey, isCancelSectionShown } from './cancelTexts';

const t = translate('screens.booking_infos.cancel');

type CancelSectionProps = {
  booking: Booking;
  openBookingCancelModal: () => void;
  orderCancellableWithoutFeesHours?: number;
};

/** Says until when a cancellation is free, with a button to cancel the booking. */
export function CancelSection({
  booking,
  openBookingCancelModal,
  orderCancellableWithoutFeesHours: hours = 0,
}: CancelSectionProps) {
  const { isOpen, open, close } = useModalObject();
  if (!isCancelSectionShown(booking)) return null;
  return (
    <BookingSection title={t('.title')}>
      <CancellationModal isOpen={isOpen} closeModal={close} orderCancellableWithoutFeesHours={hours} />
      <Text>
        {t(getConditionsKey(booking), { hours })}{' '}
        <InlineButton onPress={open}>{t('base.learn_more')}</InlineButton>.
      </Text>
      <Button variant="secondary" size="lg" hasFullWidth onPress={openBookingCancelModal}>
        {t(getButtonKey(booking))}
      </Button>
    </BookingSection>
  );
}
