import { StyleSheet } from 'react-native';

/** For the lists of days and hours. */
export const calendarStyles = StyleSheet.create({
  flexRow: { flexDirection: 'row', flexWrap: 'wrap' },
  daysListContainer: { paddingHorizontal: 8, paddingVertical: 2 },
  dayContainer: { padding: 8 },
  hourListLoader: { paddingVertical: 32 },
  hourListDayContainer: { paddingVertical: 10, paddingHorizontal: 5 },
  multipleDaysContainer: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -5 },
});
