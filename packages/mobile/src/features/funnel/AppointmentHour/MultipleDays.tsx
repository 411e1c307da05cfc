import { getDateLabel } from '@tolvik/common/bookings/dayLabels';
import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { calendarStyles } from '@/ui/calendar/calendarStyles';
import { Day, type DayProps } from '../shared/appointment/Day';
import { getShownDays } from './shownDays';

const t = translate('appointment.day');

type MultipleDaysProps = {
  primary: DateTime | null;
  secondary: DateTime[];
  selectedDate: DateTime;
  navigateToAnotherDay: DayProps['onDayPress'];
  navigateToAppointmentDay: () => void;
};

/** The days on which the customer has time. */
export function MultipleDays({
  primary,
  secondary,
  selectedDate,
  navigateToAnotherDay,
  navigateToAppointmentDay,
}: MultipleDaysProps) {
  const days = useMemo(
    () => getShownDays({ primary, secondary }, selectedDate),
    [primary, secondary, selectedDate],
  );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <View style={calendarStyles.multipleDaysContainer}>
        {days.map(({ day, count }) => {
          const [title, subtitle] = getDateLabel(day);
          return (
            <View key={formatStandardDate(day)} style={calendarStyles.hourListDayContainer}>
              <Day
                isSmall
                day={day}
                title={title}
                subtitle={subtitle}
                isSelected={day.isSame(selectedDate, 'day')}
                count={count}
                onDayPress={navigateToAnotherDay}
              />
            </View>
          );
        })}
        <IconButton iconName="more" label={t('.add_a11y')} onPress={navigateToAppointmentDay} />
      </View>
    </ScrollView>
  );
}
