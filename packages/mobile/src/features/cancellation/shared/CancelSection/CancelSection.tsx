import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useBoolean } from '@/data/hooks/useBoolean';
import { Button } from '@/ui/buttons/Button';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Separator } from '@/ui/cards/Separator';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { CancellationModal } from '../CancellationModal';
import { getButtonKey, getConditionsKey, isStillAhead } from './cancelTexts';

const t = translate('screens.booking_infos.cancel');

export type CancelSectionProps = {
  booking: Booking;
  openBookingCancelModal: () => void;
  orderCancellableWithoutFeesHours?: number;
};

const styles = StyleSheet.create({ section: { gap: 20, paddingTop: 20 } });

/** Until when a booking can be cancelled for free, and the way to do it. */
export function CancelSection({
  booking,
  openBookingCancelModal,
  orderCancellableWithoutFeesHours: hours = 0,
}: CancelSectionProps) {
  const { value: isOpen, setTrue: open, setFalse: close } = useBoolean(false);
  if (!isStillAhead(booking)) return null;
  return (
    <View style={styles.section}>
      <CancellationModal isOpen={isOpen} closeModal={close} orderCancellableWithoutFeesHours={hours} />
      <Title.MD role="heading">{t('.title')}</Title.MD>
      <Text>
        {t(getConditionsKey(booking), { hours })}{' '}
        <InlineButton onPress={open}>{t('base.learn_more')}</InlineButton>.
      </Text>
      <Button variant="secondary" size="lg" hasFullWidth onPress={openBookingCancelModal}>
        {t(getButtonKey(booking))}
      </Button>
      <Separator thickness={5} />
    </View>
  );
}
