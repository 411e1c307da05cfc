import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { Separator } from '@/ui/cards/Separator';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { DateRangePicker } from './DateRangePicker';
import type { DateRange } from './dateRange';

const t = translate('screens.pause_recurrence_pick_date_range');

const MAX_DAYS_IN_RANGE = 60;

/** Asks for the first and the last day of a pause. */
export function PauseRecurrencePickDateRange() {
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'PauseRecurrencePickDateRange'>();
  const [today] = useState(localDateTime);
  const [{ startDate, endDate }, setRange] = useState<DateRange>({});

  const goToConfirmation = () => {
    if (!params || !startDate || !endDate) return;
    navigation.navigate('PauseRecurrenceConfirmation', { booking: params.booking, startDate, endDate });
  };
  return (
    <ScreenLayout
      title={t('.title')}
      text={t('.introduction')}
      hasMargin={false}
      footer={
        <Button size="lg" hasFullWidth isDisabled={!startDate || !endDate} onPress={goToConfirmation}>
          {t('base.next')}
        </Button>
      }
    >
      <Separator />
      <DateRangePicker
        minDate={today}
        maxDaysInRange={MAX_DAYS_IN_RANGE}
        startDate={startDate}
        endDate={endDate}
        onRangeSelection={setRange}
      />
      <Separator />
    </ScreenLayout>
  );
}
