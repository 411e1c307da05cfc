import { View } from 'react-native';
import { calendarStyles } from '@/ui/calendar/calendarStyles';
import { Loader } from '@/ui/layout/Loader';

/** Shown in place of days or hours while the time slots are loading. */
export const TimeSlotsLoader = () => (
  <View style={calendarStyles.hourListLoader}>
    <Loader size="small" />
  </View>
);
