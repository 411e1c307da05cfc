import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';

export const ARROW_SIZE = 25;

/** For the calendar, and for the lists of days and hours shown below it or instead of it. */
export const calendarStyles = StyleSheet.create({
  flexRow: { flexDirection: 'row', flexWrap: 'wrap' },
  daysListContainer: { paddingHorizontal: 8, paddingVertical: 2 },
  dayContainer: { padding: 8 },
  hourListLoader: { paddingVertical: 32 },
  hourListDayContainer: { paddingVertical: 10, paddingHorizontal: 5 },
  multipleDaysContainer: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -5 },
  calendarArrow: {
    alignItems: 'center',
    justifyContent: 'center',
    height: ARROW_SIZE,
    minWidth: ARROW_SIZE,
    borderRadius: ARROW_SIZE / 2,
    backgroundColor: colors.primary100,
  },
});
