import { getProName } from '@tolvik/common/bookings/bookedPro';
import { getCancellationFee } from '@tolvik/common/bookings/cancellationFee';
import type { PausableOrder } from '@tolvik/common/bookings/pausable';
import type { CancellationInfo } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useClock } from '@/data/hooks/useClock';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { usePauseRecurrence } from '@/data/queries/pauses';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { Separator } from '@/ui/cards/Separator';
import { Textarea } from '@/ui/inputs/Input';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { PAGE_TRANSITION_ANIMATION_MS, useToast } from '@/ui/toasts/useToast';

const t = translate('screens.pause_recurrence_confirmation');

export const CANCELLATION_INFO_LOADED = 'cancellation-info-loaded';
const MIN_REASON_LENGTH = 5;

export type PausePeriod = { booking: PausableOrder; startDate: DateTime; endDate: DateTime };

type PauseFormProps = PausePeriod & {
  isPossible: boolean;
  /** Applies if it is too late to cancel the next session for free. */
  fees?: CancellationInfo['fees'];
};

const styles = StyleSheet.create({ block: { gap: 20, marginHorizontal: 20 } });

const formatDay = (day: DateTime) => formatDate(day, FORMATS.DATE.DAY_MONTH_YEAR_SHORT);

/** Sends the pause, and then returns to the booking. */
const usePause = (booking: PausableOrder) => {
  const navigation = useMainStackNavigation();
  const { addToast } = useToast();
  return usePauseRecurrence(() => {
    addToast({
      type: 'success',
      content: t('.alert.success.content'),
      delay: PAGE_TRANSITION_ANIMATION_MS,
    });
    navigation.popTo('BookingShow', { screen: 'BookingInfos', ...toBookingParams(booking) });
  });
};

export function PauseForm({ isPossible, fees = [], ...period }: PauseFormProps) {
  const { booking, startDate, endDate } = period;
  const [reason, setReason] = useState('');
  const isReasonTooShort = reason.length < MIN_REASON_LENGTH;
  const { pauseRecurrence, isPausingRecurrence, pauseRecurrenceErrors: error } = usePause(booking);
  // Can rise while the customer types.
  const fee = getCancellationFee({ fees }, useClock());
  return (
    <ScreenLayout
      hasMargin={false}
      footer={
        <Button
          size="lg"
          hasFullWidth
          isDisabled={!isPossible || isReasonTooShort}
          isLoading={isPausingRecurrence}
          onPress={() => pauseRecurrence({ ...period, reason })}
        >
          {t('.submit_button')}
        </Button>
      }
    >
      {error ? (
        <View style={styles.block}>
          <Alert type="error" title={t('.alert.error.title')} content={error} />
        </View>
      ) : null}
      <DescriptionHeader
        title={t('.title')}
        text={t('.introduction', {
          startDate: formatDay(startDate),
          endDate: formatDay(endDate),
          proName: getProName(booking),
        })}
      />
      <View style={styles.block} testID={CANCELLATION_INFO_LOADED}>
        {fee > 0 ? (
          <Alert type="info" content={t('.alert.information.fees', { fees: formatPrice(fee) })} />
        ) : null}
        <Separator />
        <Textarea
          name="reason"
          placeholder={t('.textarea.placeholder')}
          message={t('inputs.placeholders.no_medical_information')}
          error={reason && isReasonTooShort ? t('modals.booking_cancel.placeholder_tell_us_more') : undefined}
          value={reason}
          onChangeText={setReason}
          hasMargin={false}
        />
      </View>
    </ScreenLayout>
  );
}
