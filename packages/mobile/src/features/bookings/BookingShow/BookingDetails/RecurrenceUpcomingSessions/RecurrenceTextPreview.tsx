import { composeFormattedAppointmentRecurrence } from '@tolvik/common/bookings/appointmentTexts';
import { groupSessionsByTime } from '@tolvik/common/bookings/groupSessionsByTime';
import type { OrderRecord } from '@tolvik/common/bookings/types';
import { capitalize } from '@tolvik/common/format/capitalize';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { rowStyles } from './rowStyles';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.ink10 },
});

/** A session at the most frequent day and hour. The next session may have been moved to another one. */
const getUsualAppointment = (booking: OrderRecord) => {
  const next = booking.recurrence_next_appointment ?? booking.appointment;
  const sessions = booking.recurrence_orders?.map(({ appointment }) => appointment) ?? [];
  return groupSessionsByTime(next ? [next, ...sessions] : sessions, booking.weekly_recurrence)[0]?.[0];
};

/** Says how often the cleaning takes place after the last session in the list. */
export function RecurrenceTextPreview({ booking }: { booking: OrderRecord }) {
  const { then } = composeFormattedAppointmentRecurrence(
    booking.appointment,
    booking.weekly_recurrence,
    getUsualAppointment(booking),
  );
  return (
    <View style={[styles.row, rowStyles.row]}>
      <View style={[rowStyles.tile, styles.tile]}>
        <Icon name="infinite" size={30} />
      </View>
      <Text.MDBold style={rowStyles.text}>{`${capitalize(then)}.`}</Text.MDBold>
    </View>
  );
}
