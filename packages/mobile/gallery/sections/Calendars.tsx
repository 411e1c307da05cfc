import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useState } from 'react';
import { View } from 'react-native';
import { setCalendarLocale } from '@/app/launch/setCalendarLocale';
import { Calendar } from '@/ui/calendar/Calendar';

const first = localDateTime('2026-08-10');
const last = localDateTime('2026-11-20');

export const Calendars = () => {
  const [chosen, setChosen] = useState(first.add(2, 'day'));
  setCalendarLocale();
  return (
    <View>
      <Calendar
        minDate={first}
        maxDate={last}
        markedDates={{
          [formatStandardDate(chosen)]: { isPrimary: true },
          [formatStandardDate(chosen.add(7, 'day'))]: { isSecondary: true },
        }}
        onDayPress={setChosen}
      />
    </View>
  );
};
