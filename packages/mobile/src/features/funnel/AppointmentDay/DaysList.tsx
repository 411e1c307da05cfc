import { extractAppointmentFromBooking } from '@tolvik/common/basket/extractFromBooking';
import type { AppointmentSelection, Booking } from '@tolvik/common/bookings/types';
import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import type { ProAccount } from '@tolvik/common/pros/types';
import { getAppointmentsCount, getDaysOfWeek, getDayTitle } from '@tolvik/common/slots/dayCards';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Day, type DayProps } from '../shared/appointment/Day';

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingVertical: 2 },
  day: { padding: 8 },
});

type DaysListProps = {
  onDayPress: (day: DateTime) => void;
  appointment: AppointmentSelection;
  /** The booking that is being changed. Its day is marked instead of the newly chosen days. */
  booking: Booking | null;
  isModification: boolean;
  minimum: DateTime;
  getAvailableProsFor: (day: DateTime) => readonly ProAccount[];
};

const getCurrentAppointment = (booking: Booking): AppointmentSelection => ({
  primary: extractAppointmentFromBooking(booking).primary,
  secondary: [],
});

/** A week from the first available day, and a card for all later days. */
export function DaysList({
  onDayPress,
  appointment,
  booking,
  isModification,
  minimum,
  getAvailableProsFor,
}: DaysListProps) {
  const days = useMemo(
    () => getDaysOfWeek(minimum).map((day) => ({ day, availablePros: getAvailableProsFor(day) })),
    [minimum, getAvailableProsFor],
  );
  const handleDayPress = useCallback<DayProps['onDayPress']>(
    ({ selectedDay }) => onDayPress(selectedDay),
    [onDayPress],
  );
  const shownAppointment = isModification && booking ? getCurrentAppointment(booking) : appointment;

  return (
    <View style={styles.days}>
      {days.map(({ day, availablePros }) => {
        const [title, subtitle] = getDayTitle(day, appointment.primary, minimum);
        const count = getAppointmentsCount(day, shownAppointment, minimum);
        return (
          <View key={formatStandardDate(day)} style={styles.day}>
            <Day
              day={day}
              title={title}
              subtitle={subtitle}
              isSelected={count > 0}
              count={count}
              onDayPress={handleDayPress}
              availablePros={availablePros}
            />
          </View>
        );
      })}
    </View>
  );
}
