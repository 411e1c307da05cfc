/*
 * Keeps the chosen range in state, and derives from it the markers and the last day of the
 * calendar as well as the state of the button. A tap replaces the whole range with the result of
 * chooseDay: after the 10th and the 12th, a tap on the 11th leaves only a first day, and the
 * button is disabled again. With both days set, the button passes them on to the confirmation
 * screen together with the booking.
 */
import { getMarkersForDateRange } from '@tolvik/common/bookings/calendarMarkers';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { Calendar } from '@/ui/calendar/Calendar';
import { Separator } from '@/ui/cards/Separator';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { chooseDay, type DateRange, getMaxDate } from './dateRange';

const t = translate('screens.pause_recurrence_pick_date_range');

/** Asks for the first and the last day of a pause. */
export function PauseRecurrencePickDateRange() {
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'PauseRecurrencePickDateRange'>();
  // React calls the function once, on the first render, so the first selectable day stays the same
  // while the screen is open.
  const [today] = useState(localDateTime);
  const [range, setRange] = useState<DateRange>({});
  const { startDate, endDate } = range;

  const goToConfirmation = () => {
    // The disabled button already covers the missing days. This check also covers missing params,
    // and narrows the types for the call below.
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
      <Calendar
        minDate={today}
        maxDate={getMaxDate(startDate)}
        markedDates={getMarkersForDateRange(range)}
        onDayPress={(day) => setRange(chooseDay(range, day))}
      />
      <Separator />
    </ScreenLayout>
  );
}
