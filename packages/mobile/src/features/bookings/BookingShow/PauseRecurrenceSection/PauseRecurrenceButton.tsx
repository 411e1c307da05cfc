import type { PausableOrder } from '@tolvik/common/bookings/pausable';
import type { Pause } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.booking_infos.pause_recurrence');

const styles = StyleSheet.create({ offer: { gap: 15 } });

const formatDay = (day: string) => formatDate(day, FORMATS.DATE.DAY_MONTH_YEAR_SHORT);

const getCurrentPauseText = ({ start_date, end_date }: Pause) =>
  t('.already_paused_alert', { startDate: formatDay(start_date), endDate: formatDay(end_date) });

const PauseRecurrenceInfoModal = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.info_modal.title')}
    texts={[t('.info_modal.paragraph_1'), t('.info_modal.paragraph_2')]}
    button={t('base.back')}
  />
);

type PauseRecurrenceButtonProps = {
  booking: PausableOrder;
  /** A booking can have only one pause at a time. */
  currentPause?: Pause;
};

export function PauseRecurrenceButton({ booking, currentPause }: PauseRecurrenceButtonProps) {
  const navigation = useMainStackNavigation();
  const { isOpen, open, close } = useModalObject();
  return (
    <View style={styles.offer}>
      <Text>
        {t('.text')} <InlineButton onPress={() => open()}>{t('base.learn_more')}</InlineButton>.
      </Text>
      <PauseRecurrenceInfoModal isOpen={isOpen} onClose={close} />
      <Button
        variant="secondary"
        size="lg"
        hasFullWidth
        isDisabled={currentPause !== undefined}
        onPress={() => navigation.navigate('PauseRecurrencePickDateRange', { booking })}
      >
        {t('.button')}
      </Button>
      {currentPause ? <Alert type="info" content={getCurrentPauseText(currentPause)} /> : null}
    </View>
  );
}
