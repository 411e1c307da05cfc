import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurring } from '@tolvik/common/bookings/recurrence';
import { isCancelled } from '@tolvik/common/bookings/status';
import type { Booking } from '@tolvik/common/bookings/types';
import { isCareReference } from '@tolvik/common/catalogue/universes';
import type { TextKey } from '@tolvik/common/texts/TextKey';
import { translate } from '@tolvik/common/texts/translate';
import { orderCancellableWithoutFeesHoursSelector } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { Button } from '@/ui/buttons/Button';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { BookingSection } from '../BookingSection';
import { CancellationModal } from '../CancellationModal';

const t = translate('screens.booking_infos.cancel');

/** Only cleaning and childcare have special texts for bookings with several sessions. */
const getTextKey = (
  text: 'text' | 'button',
  booking: Booking,
  hasSeveralSessions: boolean,
): TextKey<'screens.booking_infos.cancel'> => {
  if (!isCareReference(booking.universe)) return `.${text}`;
  if (isOrder(booking)) return `.order_recurrence_${text}.${hasSeveralSessions ? 'recurring' : 'spot'}`;
  return isRecurring(booking) ? `.order_recurrence_${text}.all_sessions` : `.${text}`;
};

type CancelSectionProps = { booking: Booking; openBookingCancelModal: () => void };

/** Says until when a cancellation is free, with a button to cancel the booking. */
export function CancelSection({ booking, openBookingCancelModal }: CancelSectionProps) {
  const hours = useAppSelector(orderCancellableWithoutFeesHoursSelector);
  const { isOpen, open, close } = useModalObject();
  if (isCancelled(booking) || booking.stage === 'Done') return null;
  // The button mentions the choice of a session only if the server has sent the sessions.
  const hasSessions = isOrder(booking) && Boolean(booking.recurrence_orders?.length);
  return (
    <BookingSection title={t('.title')}>
      <CancellationModal isOpen={isOpen} closeModal={close} />
      <Text>
        {t(getTextKey('text', booking, isRecurring(booking)), { hours })}{' '}
        <InlineButton onPress={open}>{t('base.learn_more')}</InlineButton>.
      </Text>
      <Button variant="secondary" size="lg" hasFullWidth onPress={openBookingCancelModal}>
        {t(getTextKey('button', booking, hasSessions))}
      </Button>
    </BookingSection>
  );
}
