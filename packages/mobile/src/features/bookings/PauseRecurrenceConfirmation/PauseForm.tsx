import { getProName } from '@tolvik/common/bookings/bookedPro';
import { getCancellationFee } from '@tolvik/common/bookings/cancellationFee';
import type { PauseConditions } from '@tolvik/common/bookings/pauseConditions';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useClock } from '@/data/hooks/useClock';
import type { PausePeriod } from '@/data/queries/pauses';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { Separator } from '@/ui/cards/Separator';
import { Textarea } from '@/ui/inputs/Textarea';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { CANCELLATION_INFO_LOADED } from './testIds';
import { usePause } from './usePause';

const t = translate('screens.pause_recurrence_confirmation');

const MIN_REASON_LENGTH = 5;

type PauseFormProps = PausePeriod & { conditions: PauseConditions };

const styles = StyleSheet.create({ block: { gap: 20, marginHorizontal: 20 } });

const formatDay = (day: DateTime) => formatDate(day, FORMATS.DATE.DAY_MONTH_YEAR_SHORT);

export function PauseForm({ conditions, ...period }: PauseFormProps) {
  const { booking, startDate, endDate } = period;
  const [reason, setReason] = useState('');
  const isReasonTooShort = reason.length < MIN_REASON_LENGTH;
  const { pause, isPausing, error } = usePause(booking);
  // Applies if it is too late to cancel the next session for free. It can rise while the customer types.
  const fee = getCancellationFee(conditions, useClock());
  return (
    <ScreenLayout
      hasMargin={false}
      footer={
        <Button
          size="lg"
          hasFullWidth
          isDisabled={!conditions.cancellable || isReasonTooShort}
          isLoading={isPausing}
          onPress={() => pause({ ...period, reason, knownFee: fee })}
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
