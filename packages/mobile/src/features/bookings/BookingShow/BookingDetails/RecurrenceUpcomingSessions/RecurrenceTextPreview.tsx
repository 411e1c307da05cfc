/*
 * Renders the last row of the session list, with an icon in a tile and one sentence about the
 * rhythm of the cleaning. It uses the shared row styles, so its text lines up with the sessions
 * above.
 */
import { composeFormattedAppointmentRecurrence } from '@tolvik/common/bookings/appointmentTexts';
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

/** Says how often the cleaning takes place after the last session in the list. */
export function RecurrenceTextPreview({ booking }: { booking: OrderRecord }) {
  // The next regular appointment is passed too, because the booking itself may have been moved.
  // With a booking on Wednesday 15 July and the next appointment on Monday 27 July, the sentence
  // names Monday.
  const { then } = composeFormattedAppointmentRecurrence(
    booking.appointment,
    booking.weekly_recurrence,
    booking.recurrence_next_appointment,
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
