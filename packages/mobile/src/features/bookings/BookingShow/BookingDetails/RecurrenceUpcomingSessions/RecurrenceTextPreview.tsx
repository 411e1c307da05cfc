import { composeFormattedAppointmentRecurrence } from '@tolvik/common/bookings/appointmentTexts';
import { getRecurrenceDescription } from '@tolvik/common/bookings/cleaningTexts';
import { groupSessionsByTime } from '@tolvik/common/bookings/groupSessionsByTime';
import type { OrderRecord } from '@tolvik/common/bookings/types';
import { formatStandardTime } from '@tolvik/common/dates/formatTime';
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

/** The usual times, one for each session of a week. Single sessions may have been moved to others. */
const getUsualAppointments = (booking: OrderRecord) => {
  const next = booking.recurrence_next_appointment ?? booking.appointment;
  const sessions = booking.recurrence_orders?.map(({ appointment }) => appointment) ?? [];
  return groupSessionsByTime(next ? [next, ...sessions] : sessions, booking.weekly_recurrence)
    .slice(0, Math.max(booking.weekly_recurrence ?? 0, 1))
    .flatMap(([first]) => first ?? []);
};

const describeRecurrence = (booking: OrderRecord) => {
  const [usual, ...others] = getUsualAppointments(booking);
  if (usual && others.some((other) => formatStandardTime(other) !== formatStandardTime(usual)))
    return getRecurrenceDescription(usual, booking.weekly_recurrence);
  return composeFormattedAppointmentRecurrence(booking.appointment, booking.weekly_recurrence, usual).then;
};

/** Says how often the cleaning takes place after the last session in the list. */
export function RecurrenceTextPreview({ booking }: { booking: OrderRecord }) {
  return (
    <View style={[styles.row, rowStyles.row]}>
      <View style={[rowStyles.tile, styles.tile]}>
        <Icon name="infinite" size={30} />
      </View>
      <Text.MDBold style={rowStyles.text}>{`${capitalize(describeRecurrence(booking))}.`}</Text.MDBold>
    </View>
  );
}
